using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Home;
using Quendrix.Game.Shops;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Videos;

namespace Quendrix.Game.Debug.Tools;

/// <summary>Popups and offers to try, and why those that come by themselves wait.</summary>
internal sealed class PopupTools : DebugTool
{
    public override string Name => "Popups";

    public override IEnumerable<(string Name, Action Run)> Actions =>
    [
        ("Why do popups wait?", static () => Say(ShowIsHomeReadyConditions())),
        ("Shop of packs", static () => UIManager.inst!.Show(new ItemPackPopup())),
        ("Shop of tokens", static () => UIManager.inst!.Show(new TokenPackPopup())),
        ("A video", static () => VideoAdsManager.Instance.ShowVideoAds(DebugTools.Instance.TextParam, static () => Say("The video was watched."), VideoAdsManager.TellUnavailable)),
        .. Implementations<ILoginReward>.MakeAll().Select(static offer => (offer.GetType().Name, (Action)(() => Offer(offer)))),
    ];

    private static void Offer(ILoginReward offer)
    {
        Say($"{offer.GetType().Name} offers what it has. Nothing comes when nothing waits.");
        UIManager.inst!.GetPopup<DebugPopup>()?.Dismiss();
        DebugTools.Instance.Run(offer.Offer());
    }

    private static string ShowIsHomeReadyConditions()
    {
        var popups = UIManager.inst!;
        // This one is open because somebody asks.
        var open = popups.Popups.Where(static popup => popup is not DebugPopup).Select(static popup => popup.Name).ToList();
        (string Reason, bool Holds)[] reasons =
        [
            ("the home page hasn't been shown", HomePage.Instance is not { IsHomeReady: true }),
            ("the tutorial isn't completed", !TutorialProgress.Instance.IsTutorialCompleted),
            ("a match is live", MatchDataManager.Instance.IsMatchLive),
            ("the live page is open", IPageMenu.Current?.CurrentPage == Page.Live),
            ("the page keeps the menu closed", IPageMenu.Current is { DisableMenu: true }),
            ("the assistant explains the page", popups.IsPlayerAddressed),
            ("a more important popup is expected", popups.IsLockedSafeToDisplayExternalPopup),
            ("the game has to restart", NetworkErrorPopup.IsShowing),
            ($"open: {string.Join(", ", open)}", open.Count > 0),
        ];
        var holding = reasons.Where(static reason => reason.Holds).Select(static reason => $"– {reason.Reason}").ToList();
        return holding.Count == 0 ? "Nothing holds popups back, but for this one." : $"Popups wait because\n{string.Join('\n', holding)}";
    }
}
