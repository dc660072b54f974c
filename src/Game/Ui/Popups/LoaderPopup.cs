using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;

namespace Quendrix.Game.Ui.Popups;

/// <summary>The busy sign around a question to the server.</summary>
public sealed class LoaderPopup : BasePopup
{
    public LoaderPopup()
    {
        isClickOverlayToclose = false;
        muteOpenCloseSound = true;
        Content.Add(new Spinner { Place = Place.Center(110, 110) });
    }

    /// <summary>Most answers are quicker, and a short flash of darkness would only disturb.</summary>
    protected override float SecondsUnseen => 0.3f;

    public static bool IsShowing => UIManager.inst?.GetPopup<LoaderPopup>() is { popupActive: true, isClose: false };

    public static void Show() => UIManager.inst?.SpawnPopup<LoaderPopup>();

    public static void Hide()
    {
        if (IsShowing) UIManager.inst!.DespawnPopup(nameof(LoaderPopup));
    }
}
