namespace Quendrix.Game.Ui.Popups;

/// <summary>The busy sign around a question to the server.</summary>
public sealed class LoaderPopup : BasePopup
{
    public LoaderPopup() => isClickOverlayToclose = false;

    public static bool IsShowing => UIManager.inst?.GetPopup<LoaderPopup>() is { popupActive: true, isClose: false };

    public static void Show() => UIManager.inst?.SpawnPopup<LoaderPopup>();

    public static void Hide()
    {
        if (IsShowing) UIManager.inst!.DespawnPopup(nameof(LoaderPopup));
    }
}
