using Quendrix.Engine;
using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Popups;

namespace Quendrix.Game.Ui;

/// <summary>Shows popups by name in the current scene. A popup is made once and kept; closing only hides it.</summary>
public sealed partial class UIManager : Element
{
    private static UIManager? current;

    public UIManager()
    {
        Place = Place.Fill;
        Order = 10;
    }

    /// <summary>The current scene's manager; null between scenes.</summary>
    public static UIManager? inst => current is { IsDestroyed: false } present && present.Stage == Stage.Current ? present : null;

    /// <summary>All popups made in this scene; the last is on top.</summary>
    public IEnumerable<BasePopup> Popups => Children.OfType<BasePopup>();

    public bool HasActivePopup => Popups.Any(static popup => popup.IsShown);

    public BasePopup? GetPopup(string popupName) => Popups.FirstOrDefault(popup => popup.Name == popupName);

    public T? GetPopup<T>() where T : BasePopup => Popups.OfType<T>().FirstOrDefault();

    /// <summary>True during its close animation too.</summary>
    public bool IsPopupActive(string popupName) => GetPopup(popupName) is { IsShown: true };

    public T? SpawnPopup<T>() where T : BasePopup => SpawnPopup(typeof(T).Name) as T;

    /// <summary>Opens the popup and returns it, ready to be filled. One that is closing is closed at once and opens anew.</summary>
    public BasePopup? SpawnPopup(string popupName)
    {
        var popup = GetPopup(popupName) ?? CreatePopup(popupName);
        if (popup is null) return null;
        popup.MoveToFront();
        if (popup.popupActive && !popup.isClose)
            Log.Warning($"UIManager: trying to spawn popup that is alrerady active, popup name: {popupName}");
        else popup.Activate();
        return popup;
    }

    public void DespawnPopup(string popupName)
    {
        if (GetPopup(popupName) is { popupActive: true } popup) popup.Deactivate();
        else Log.Warning($"UIManager: trying to despawn popup that is alrerady inactive, popup name: {popupName}");
    }

    protected override void OnCreated() => current = this;

    private BasePopup? CreatePopup(string popupName)
    {
        if (Templates.Create(popupName) is not BasePopup popup) return null;
        popup.Active = false;
        return Add(popup);
    }
}
