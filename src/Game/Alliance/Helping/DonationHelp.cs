using Quendrix.Engine.Drawing;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Alliance.Helping;

/// <summary>The fund lacks something for the next level.</summary>
internal sealed class DonationHelp : IAllianceHelp
{
    public int Order => 1;

    public HelpCard? Find(AllianceManager manager)
    {
        if (manager.AllianceData is not { } alliance || AllianceManager.NextLevelOf(alliance) is not { } next
            || alliance.Fund >= next.FundRequired) return null;
        if (UserManager.Instance.UserData!.money < 1 || manager.DonationLimit < 1) return null;
        var missing = ((decimal)next.FundRequired - alliance.Fund).FormatNumberToMillions(isPositiveOnly: true);
        var week = ((decimal)(manager.Own?.FundWeekly ?? 0)).FormatNumberToMillions(isPositiveOnly: true);
        return new HelpCard(new Image { SpriteName = "icon_alliance_money" }, Localize("al_fund_lacks", missing, next.Level),
            HelpCard.Text(Localize("al_given_this_week", week)),
            null, new TextButton(Localize("al_donate"), static () => AlliancePage.Instance?.OpenTab(DonationTab.Key)) { Weight = ButtonWeight.Outlined });
    }
}
