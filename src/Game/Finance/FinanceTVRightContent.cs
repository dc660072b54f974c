using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Finance;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Finance;

/// <summary>Broadcasters who want the club's matches. One contract runs at a time, until the club ends it.</summary>
internal sealed class FinanceTVRightContent : Element, IShowsModel
{
    private static readonly TVRightOption[] options = [.. Enum.GetValues<TVRightOption>().Skip(1)];

    private readonly FinanceContentNode[] nodes;

    public FinanceTVRightContent()
    {
        nodes = [.. options.Select(CreateNode)];
        Add(new Row(28, vertical: Align.Stretch) { Place = Place.Inside(BaseContentCanvas.Room), Children = nodes });
    }

    private static TVRightsConfig Offers => DataManager.Instance.TVRightsSettings;

    private static ClubData Club => UserManager.Instance.ClubData!;

    public void ShowModel()
    {
        foreach (var (option, node) in options.Zip(nodes)) node.SetContent(ModeOf(option));
    }

    private static FinanceMode ModeOf(TVRightOption option)
    {
        if (!TVRightsHelper.NeedToSelectTVRight) return Club.CurrentTVRightOption == option ? FinanceMode.SignedWithUnsignButton : FinanceMode.Signed;
        return TVRightsHelper.IsOptionAvailable(option) && Club.ClubLevel >= LevelFor(option) ? FinanceMode.Unsigned : FinanceMode.Lock;
    }

    private static int LevelFor(TVRightOption option) => Offers.GetOption(option).GetValueOrDefault("UnlockLv", 1);

    private static int TokensFor(TVRightOption option) => Offers.GetOption(option).GetValueOrDefault("DefaultToken");

    private static void Cancel()
    {
        if (Purse.CheckTokens(Offers.TokenForUnregister)) TVRightsHelper.Cancel();
    }

    private FinanceContentNode CreateNode(TVRightOption option) => new(
        Localize($"tv_right_{option}"), new Amount(IconType.Token, TokensFor(option)),
        Localize("tv_right_terms", LevelFor(option), Offers.TokenForUnregister), () => Sign(option), Cancel);

    private void Sign(TVRightOption option) => TVRightsHelper.Register(option).Then(reply =>
    {
        if (reply.CurrentInAppItem is not null) UIManager.inst!.SetFlyObject(IconType.Token, nodes[Array.IndexOf(options, option)], TokensFor(option));
    });
}
