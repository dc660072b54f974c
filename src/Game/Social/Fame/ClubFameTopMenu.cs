using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Social.Fame;

/// <summary>The fame of the manager's club, and how far it is to the next tier.</summary>
internal sealed class ClubFameTopMenu : Row, IShowsModel
{
    private readonly ClubFameBadge clubFameBadge = new(84);
    private readonly Label tierText = new() { Style = Lettering.Strong };
    private readonly Label clubFameText = new() { Style = Lettering.Note };
    private readonly Meter bar = new() { Width = 0, Grow = 1 };

    public ClubFameTopMenu() : base(24, new Insets(28, 14))
    {
        Children = [clubFameBadge, new Column { Width = 420, Children = [tierText, clubFameText] }, bar];
    }

    public void ShowModel()
    {
        var (fame, tiers) = (UserManager.Instance.SquadData.ClubFame, DataManager.Instance.ClubFameSettings.ClubTier);
        clubFameBadge.SetClubFameBadge(fame, UserManager.Instance.ClubData!.WorldRanking);
        if (DataManager.Instance.ClubFameSettings.GetClubTier(fame) is not { } tier) return;
        var range = tiers[tier];
        tierText.Text = Localize($"club_tier_{tier}");
        // The highest tier has no end.
        bar.Value = range.Upper <= range.Lower ? 1 : (float)(fame - range.Lower) / (range.Upper - range.Lower);
        clubFameText.Text = range.Upper < 0
            ? Localize("club_fame", $"{fame:#,0}")
            : Localize("club_fame_to_next", $"{fame:#,0}", $"{range.Upper + 1 - fame:#,0}");
    }
}
