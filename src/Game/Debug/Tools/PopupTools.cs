using System.Text.RegularExpressions;
using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Shops;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Videos;

namespace Quendrix.Game.Debug.Tools;

/// <summary>Popups and offers to try, and why those that come by themselves wait.</summary>
internal sealed partial class PopupTools : DebugTool
{
    private const float SecondsToClose = 0.5f;

    public override string Name => "Popups";

    public override IEnumerable<(string Name, Action Run)> Actions =>
    [
        ("Why do popups wait?", static () => Say(ShowIsHomeReadyConditions())),
        ("Shop of packs", static () => UIManager.inst!.Show(new ItemPackPopup())),
        ("Shop of tokens", static () => UIManager.inst!.Show(new TokenPackPopup())),
        ("A video", static () => VideoAdsManager.Instance.ShowVideoAds(DebugTools.Instance.TextParam, static () => Say("The video was watched."))),
        .. Implementations<ILoginReward>.MakeAll().Select(static offer => (NameOf(offer), (Action)(() => DebugTools.Instance.Run(Offer(offer))))),
    ];

    private static string NameOf(ILoginReward offer) =>
        Capital().Replace(offer.GetType().Name.Replace("LoginReward", ""), static letter => $" {letter.Value.ToLowerInvariant()}");

    /// <summary>The tools go out of the way, and come back where nothing is offered now.</summary>
    private static IEnumerator<Wait> Offer(ILoginReward offer)
    {
        UIManager.inst!.GetPopup<DebugPopup>()?.Dismiss();
        yield return Wait.Seconds(SecondsToClose);
        var offering = DebugTools.Instance.Run(offer.Offer());
        yield return Wait.Until(() => !offering.IsRunning || UIManager.inst is not { HasActivePopup: false });
        yield return Wait.Seconds(SecondsToClose);
        if (UIManager.inst is not { HasActivePopup: false }) yield break;
        Say($"{NameOf(offer)}: nothing waits now.");
        UIManager.inst.Show(new DebugPopup());
    }

    [GeneratedRegex("(?<!^)[A-Z]")]
    private static partial Regex Capital();

    private static string ShowIsHomeReadyConditions()
    {
        var popups = UIManager.inst!;
        // This one is open because somebody asks.
        var open = popups.Popups.Where(static popup => popup is not DebugPopup).Select(static popup => popup.Name).ToList();
        (string Reason, bool Holds)[] reasons =
        [
            ("the home page hasn't been shown", popups.MayInterruptPage is null),
            ("the tutorial isn't completed", !TutorialManager.Instance.IsTutorialCompleted),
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
