using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Finance;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Finance;

/// <summary>Sponsors who want to sign with the club. One contract runs at a time, and pays at once.</summary>
internal sealed class FinanceSponsorContent : Element, IShowsModel
{
    private static readonly SponsorshipOption[] options = [.. Enum.GetValues<SponsorshipOption>().Skip(1)];

    private readonly FinanceContentNode[] nodes;

    public FinanceSponsorContent()
    {
        nodes = [.. options.Select(CreateNode)];
        Add(new Row(28, vertical: Align.Stretch) { Place = Place.Inside(BaseContentCanvas.Room), Children = nodes });
    }

    private static SponsorshipData Offers => DataManager.Instance.SponsorshipDetails;

    private static ClubData Club => UserManager.Instance.ClubData!;

    public void ShowModel()
    {
        foreach (var (option, node) in options.Zip(nodes)) node.SetContent(ModeOf(option));
    }

    private static FinanceMode ModeOf(SponsorshipOption option)
    {
        if (!SponsorshipHelper.IsInLeague || Offers.isLock) return FinanceMode.Lock;
        if (Club.SponsorshipSigned != SponsorshipOption.None) return Club.SponsorshipSigned == option ? FinanceMode.SignedNormal : FinanceMode.Signed;
        return Club.ClubLevel < Offers.UnlockLv.GetValueOrDefault((int)option) ? FinanceMode.Lock : FinanceMode.Unsigned;
    }

    private static decimal WorthOf(SponsorshipOption option) =>
        Offers.Money.GetValueOrDefault((int)option) * Offers.LeadDay.GetValueOrDefault((int)option);

    private FinanceContentNode CreateNode(SponsorshipOption option) => new(
        Offers.SponsorshipName.GetValueOrDefault((int)option) ?? "", new Amount(IconType.Money, WorthOf(option)),
        Localize("contract_terms", Offers.LeadDay.GetValueOrDefault((int)option), Offers.UnlockLv.GetValueOrDefault((int)option)), () => Sign(option));

    private void Sign(SponsorshipOption option) => SponsorshipHelper.Register(option).Then(_ =>
        UIManager.inst!.SetFlyObject(IconType.Money, nodes[Array.IndexOf(options, option)], WorthOf(option), 12 / (int)option));
}
