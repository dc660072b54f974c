using Quendrix.Engine;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;

namespace Quendrix.Game.Ui;

/// <summary>
/// Shows popups over the page of the current scene. A popup is made with its data for one showing: <c>Show(new RemovePopup(player))</c>.
/// </summary>
public sealed partial class UIManager : Element, IOneOfAKind
{
    private const int AbovePopups = 15;
    private const float SecondsToNotice = 0.8f;
    private const float SecondsPerLetter = 0.05f;

    public UIManager()
    {
        Place = Place.Fill;
        Order = 10;
    }

    /// <summary>The current scene's manager; null between scenes.</summary>
    public static UIManager? inst => Stage.Current.The<UIManager>();

    /// <summary>All popups that are open or wait for their turn; the last is on top.</summary>
    public IEnumerable<BasePopup> Popups => Children.OfType<BasePopup>();

    /// <summary>Told when a popup begins to close.</summary>
    public Handlers<Action<BasePopup>> PopupClosing { get; } = [];

    /// <summary>Set by the main scene.</summary>
    public IPageMenu? PageMenu { get; set; }

    /// <summary>Set by the main scene.</summary>
    public IBarLines? BarLines { get; set; }

    /// <summary>False: only their buttons close popups, as the tutorial wants it.</summary>
    public bool ClosesByPressOutside { get; set; } = true;

    /// <summary>Also true while the last one is closing.</summary>
    public bool HasActivePopup => Popups.Any(static popup => popup.IsShown);

    /// <summary>A short note is to be read; see <see cref="ShowNotification"/>.</summary>
    public bool HasNote => First<notification_popup>() is { Active: true };

    /// <summary>The open popup of this kind. One that is closing counts no more.</summary>
    public T? GetPopup<T>() where T : BasePopup => Popups.OfType<T>().FirstOrDefault(static popup => popup.IsOpen);

    /// <summary>
    /// Opens a popup. Of each kind there is one in sight: the next waits until the last has closed. One that others cover keeps nobody
    /// waiting, as whoever presses something in these would see nothing happen.
    /// </summary>
    public T Show<T>(T popup) where T : BasePopup
    {
        var hasToWait = popup.WaitsForOthers && Popups.LastOrDefault(static other => other.WaitsForOthers)?.GetType() == popup.GetType();
        popup.Active = false;
        Add(popup);
        if (!hasToWait) popup.Activate();
        return popup;
    }

    /// <summary>Those that wait for their turn are gone too.</summary>
    /// <param name="sparesWork">What the player would lose stays, see <see cref="BasePopup.HoldsWork"/>.</param>
    public void DespawnAllPopup(bool sparesWork = false)
    {
        // Some are followed by another one.
        while (Popups.FirstOrDefault(popup => !popup.isClose && (!sparesWork || popup.GivesWay)) is { } popup)
        {
            if (popup.popupActive) popup.Deactivate();
            else popup.Destroy();
        }
    }

    /// <summary>Shows a short note that goes away by itself, above all popups. The next one replaces it.</summary>
    /// <param name="seconds">At least. A longer text stays for as long as it takes to read.</param>
    /// <param name="left">Runs when its time is over, but not when it was replaced or hidden before.</param>
    /// <param name="opened">Where a button in it leads; null: it has none.</param>
    public void ShowNotification(string text, float seconds = 2.5f, Action? left = null, Action? opened = null)
    {
        var note = First<notification_popup>() ?? Add(new notification_popup { Order = AbovePopups });
        note.setText(text);
        note.Opened = opened;
        note.EnableNotification(true, Math.Max(seconds, SecondsToNotice + text.Length * SecondsPerLetter), left);
    }

    public void HideNotification() => First<notification_popup>()?.EnableNotification(false);

    /// <summary>What Escape does to popups: the top one closes, if the player may leave it.</summary>
    /// <returns>False when there is none, so that the key may mean something else.</returns>
    public bool DismissTopPopup()
    {
        if (Popups.LastOrDefault(static popup => popup.IsShown) is not { } top) return false;
        if (top.CanBeDismissed) top.Dismiss();
        return true;
    }

    internal void ShowNext(BasePopup closed) =>
        Popups.FirstOrDefault(popup => popup.GetType() == closed.GetType() && !popup.popupActive)?.Activate();

    protected override void OnCreated()
    {
        var fonts = Stage!.Services.Fonts;
        fonts.InlineSprites = TextIcon.Sprites;
        // Those of all languages, as other players write in theirs.
        fonts.WholeWords = [.. LocalizationManager.LanguageList.Values.SelectMany(static language => language.WholeWords ?? [])];
        Stage.PlaySound = static name => SoundManager.Instance.Play(name);
    }
}
