using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Finance;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Finance;

/// <summary>Broadcasters who want the club's matches. One contract runs at a time, until the club ends it.</summary>
internal sealed class FinanceTVRightContent : ContractsContent<TVRightOption>
{
    private static TVRightsConfig Offers => DataManager.Instance.TVRightsSettings;

    protected override FinanceContentNode CreateNode(TVRightOption option) => new(
        Localize($"tv_right_{option}"), new Amount(IconType.Token, TokensFor(option)),
        Localize("tv_right_terms", LevelFor(option), Offers.TokenForUnregister), () => Sign(option), Cancel);

    protected override FinanceMode ModeOf(TVRightOption option)
    {
        if (!TVRightsHelper.NeedToSelectTVRight)
            return Club.CurrentTVRightOption == option ? FinanceMode.SignedWithUnsignButton : FinanceMode.Signed;
        return WhyNot(option) is null ? FinanceMode.Unsigned : FinanceMode.Lock;
    }

    protected override string? WhyNot(TVRightOption option)
    {
        if (!TVRightsHelper.IsOptionAvailable(option)) return Localize("gamble_unavailable");
        return Club.ClubLevel < LevelFor(option) ? Localize("error_club_level") : null;
    }

    private static int LevelFor(TVRightOption option) => Offers.GetOption(option).GetValueOrDefault("UnlockLv", 1);

    private static int TokensFor(TVRightOption option) => Offers.GetOption(option).GetValueOrDefault("DefaultToken");

    private static void Cancel()
    {
        if (Purse.CheckTokens(Offers.TokenForUnregister)) TVRightsHelper.Cancel();
    }

    private void Sign(TVRightOption option) => TVRightsHelper.Register(option).Then(reply =>
    {
        // It pays once a season.
        if (reply.TVRights.LastClaimedDate == reply.TVRights.StartDate)
            UIManager.inst!.SetFlyObject(IconType.Token, NodeOf(option), TokensFor(option));
    });
}
