using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Finance;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Finance;

/// <summary>Sponsors who want to sign with the club. One contract runs at a time, and pays at once.</summary>
internal sealed class FinanceSponsorContent : ContractsContent<SponsorshipOption>
{
    private static SponsorshipData Offers => DataManager.Instance.SponsorshipDetails;

    protected override FinanceContentNode CreateNode(SponsorshipOption option) => new(
        Offers.SponsorshipName.GetValueOrDefault((int)option) ?? "", new Amount(IconType.Money, WorthOf(option)),
        Localize("contract_terms", TextFormat.Days(Offers.LeadDay.GetValueOrDefault((int)option)), LevelFor(option)), () => Sign(option));

    protected override FinanceMode ModeOf(SponsorshipOption option)
    {
        if (!SponsorshipHelper.IsInLeague) return FinanceMode.Lock;
        if (Club.SponsorshipSigned != SponsorshipOption.None)
            return Club.SponsorshipSigned == option ? FinanceMode.SignedNormal : FinanceMode.Signed;
        return WhyNot(option) is null ? FinanceMode.Unsigned : FinanceMode.Lock;
    }

    protected override string? WhyNot(SponsorshipOption option)
    {
        if (!SponsorshipHelper.IsInLeague || Offers.isLock) return Localize("sponsor_unavailable");
        return Club.ClubLevel < LevelFor(option) ? Localize("error_club_level") : null;
    }

    private static int LevelFor(SponsorshipOption option) => Offers.UnlockLv.GetValueOrDefault((int)option);

    private static decimal WorthOf(SponsorshipOption option) =>
        Offers.Money.GetValueOrDefault((int)option) * Offers.LeadDay.GetValueOrDefault((int)option);

    private void Sign(SponsorshipOption option) => SponsorshipHelper.Register(option).Then(_ =>
        UIManager.inst!.SetFlyObject(IconType.Money, NodeOf(option), WorthOf(option), 12 / (int)option));
}
