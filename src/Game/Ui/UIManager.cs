using Quendrix.Engine;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Startup;
using Quendrix.Game.Ui.Popups;

namespace Quendrix.Game.Ui;

/// <summary>Shows popups by name in the current scene. A popup is made once and kept; closing only hides it.</summary>
public sealed partial class UIManager : Element
{
    private const int AbovePopups = 15;

    private static UIManager? current;

    private readonly List<BasePopup> hideStacks = [];

    public UIManager()
    {
        Place = Place.Fill;
        Order = 10;
    }

    /// <summary>The current scene's manager; null between scenes.</summary>
    public static UIManager? inst => current is { IsDestroyed: false } present && present.Stage == Stage.Current ? present : null;

    /// <summary>All popups made in this scene; the last is on top.</summary>
    public IEnumerable<BasePopup> Popups => Children.OfType<BasePopup>();

    /// <summary>Told when a popup begins to close.</summary>
    public Handlers<Action<BasePopup>> PopupClosing { get; } = [];

    /// <summary>False: only their buttons close popups, as the tutorial wants it.</summary>
    public bool ClosesByPressOutside { get; set; } = true;

    /// <summary>Also true while the last one is closing.</summary>
    public bool HasActivePopup => Popups.Any(static popup => popup.IsShown);

    public BasePopup? GetPopup(string popupName) => Popups.FirstOrDefault(popup => popup.Name == popupName);

    public T? GetPopup<T>() where T : BasePopup => GetPopup(typeof(T).Name) as T;

    public bool IsPopupCreated(string popupName) => GetPopup(popupName) is not null;

    /// <summary>True during its close animation too.</summary>
    public bool IsPopupActive(string popupName) => GetPopup(popupName) is { IsShown: true };

    /// <summary>Opens the popup and returns it, ready to be filled. One that is closing is closed at once and opens anew.</summary>
    public T SpawnPopup<T>() where T : BasePopup, new() => Open(GetPopup<T>() ?? AddHidden(new T()));

    /// <summary>The same for a popup that is known by its name only; null when there is none.</summary>
    public BasePopup? SpawnPopup(string popupName)
    {
        if (GetPopup(popupName) is { } known) return Open(known);
        return Templates.Create(popupName) is BasePopup popup ? Open(AddHidden(popup)) : null;
    }

    public void DespawnPopup(string popupName)
    {
        if (GetPopup(popupName) is { popupActive: true, isClose: false } popup) popup.Deactivate();
        else Log.Warning($"UIManager: trying to despawn popup that is alrerady inactive, popup name: {popupName}");
    }

    public void DespawnAllPopup()
    {
        foreach (var popup in OpenPopups()) popup.Deactivate();
    }

    /// <summary>Closes all popups until <see cref="RestorePopups"/>.</summary>
    public void HidePopups()
    {
        hideStacks.AddRange(OpenPopups());
        DespawnAllPopup();
    }

    public void RestorePopups()
    {
        foreach (var popup in hideStacks) Open(popup);
        ClearHideStacks();
    }

    public void ClearHideStacks() => hideStacks.Clear();

    /// <summary>Shows a short note that goes away by itself, above all popups. The next one replaces it.</summary>
    /// <param name="left">Runs when its time is over, but not when it was replaced or hidden before.</param>
    public void ShowNotification(string text, float seconds = 2.5f, Action? left = null)
    {
        var note = First<notification_popup>() ?? Add(new notification_popup { Order = AbovePopups });
        note.setText(text);
        note.EnableNotification(true, seconds, left);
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

    protected override void OnCreated()
    {
        current = this;
        Stage!.Services.Fonts.InlineSprites = TextIcon.Sprites;
        Control.PlaySound = static name => SoundManager.Instance.Play(name);
        LocalizationManager.Instance.OnLanguageChange += ForgetClosedPopups;
    }

    protected override void OnDestroyed()
    {
        if (LocalizationManager.HasInstance) LocalizationManager.Instance.OnLanguageChange -= ForgetClosedPopups;
    }

    /// <summary>They were made in another language, and are made anew when they are next opened.</summary>
    private void ForgetClosedPopups()
    {
        foreach (var popup in Popups.Where(static popup => !popup.popupActive).Except(hideStacks).ToArray()) popup.Destroy();
    }

    private BasePopup[] OpenPopups() => [.. Popups.Where(static popup => popup is { popupActive: true, isClose: false })];

    private T AddHidden<T>(T popup) where T : BasePopup
    {
        popup.Active = false;
        return Add(popup);
    }

    private static T Open<T>(T popup) where T : BasePopup
    {
        popup.MoveToFront();
        if (popup is { popupActive: true, isClose: false })
            Log.Warning($"UIManager: trying to spawn popup that is alrerady active, popup name: {popup.Name}");
        else popup.Activate();
        return popup;
    }
}
