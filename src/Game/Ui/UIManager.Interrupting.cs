using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Flights;
using Quendrix.Game.Ui.Popups;

namespace Quendrix.Game.Ui;

/// <summary>
/// Whether a popup that the player didn't ask for may come now. Those who bring one wait until it may, and show it with
/// <see cref="Interrupt"/>. There is one after a login, and then one each time that the player turns to something else. And whether the game
/// may start anew, as for a new day.
/// </summary>
partial class UIManager
{
    /// <summary>Here nobody is in the middle of something.</summary>
    private static readonly string[] CalmPages = [Page.Home, Page.Club, Page.Manager, Page.Achievements];

    private readonly HashSet<Node> speakers = [];
    private bool hasInterrupted;
    private bool hasMoved;

    /// <summary>
    /// The player would lose nothing by it: no text, no design, no changes that he hasn't saved yet, and no news. All that it waits for is in
    /// sight, and ends with what he does next.
    /// </summary>
    public static bool MayStartAnew => !UserManager.Instance.HasNews && inst is not { HoldsWork: true };

    /// <summary>
    /// Set by the home page: it is ready, the tutorial is done and no match is being played. In a scene without one nothing interrupts.
    /// </summary>
    public Func<bool>? MayInterruptPage { get; set; }

    /// <summary>Somebody tells or shows the player something on the page. He isn't interrupted.</summary>
    public bool IsPlayerAddressed => speakers.Count > 0;

    /// <summary>
    /// Rewards that are still on their way to the top bar would fly across what comes next, and who types would lose his next letters.
    /// </summary>
    public bool IsSafeToSpawnPopupOrNot =>
        MayInterruptPage is not null && !IsPlayerAddressed && !HasActivePopup && !NetworkErrorPopup.IsShowing && !Stage!.Pointer.IsDown
            && Stage.Keyboard.TextTarget is null && First<FloatFlying>() is not { IsFlying: true } && MayInterruptPage();

    /// <summary>Holds such popups back, while a more important one is on its way.</summary>
    public bool IsLockedSafeToDisplayExternalPopup { get; set; }

    public bool IsSafeToSpawnExternalPopup => !IsLockedSafeToDisplayExternalPopup && IsSafeToSpawnPopupOrNot;

    /// <summary>The player is at home, and nothing has greeted him there yet.</summary>
    public bool MayGreet => IsFree && PageMenu?.CurrentPage == Page.Home;

    private bool IsFree => !hasInterrupted && IsSafeToSpawnExternalPopup;

    private bool HoldsWork =>
        Stage!.Keyboard.TextTarget is not null || PageMenu is { StayOnPage: not null } or { HoldsWork: true }
            || Popups.Any(static popup => popup is { isClose: false, HoldsWork: true })
            || Stage.Nodes(includeHidden: false).Any(static node => node is InputField { Text.Length: > 0 });

    /// <summary>The player has turned to another page or has finished something, and nothing has come since.</summary>
    /// <param name="pages">Where it fits; any on which he isn't in the middle of something, unless said.</param>
    public bool IsGoodMoment(params string[] pages) =>
        hasMoved && IsFree && (pages.Length > 0 ? pages : CalmPages).Contains(PageMenu?.CurrentPage);

    /// <summary>The player turns to something else.</summary>
    public void BeginMoment() => (hasMoved, hasInterrupted) = (true, false);

    /// <summary>
    /// Shows what the player hasn't asked for. The next such popup waits for another moment. A press that was meant for the page neither
    /// closes nor answers it.
    /// </summary>
    public T Interrupt<T>(T popup) where T : BasePopup
    {
        hasInterrupted = true;
        (popup.isClickOverlayToclose, popup.IsUnasked) = (false, true);
        return Show(popup);
    }

    /// <summary>Whoever tells or shows something says when he begins, and when he is done.</summary>
    public void SetSpeaking(Node speaker, bool isOn)
    {
        if (isOn) speakers.Add(speaker);
        else speakers.Remove(speaker);
    }
}
