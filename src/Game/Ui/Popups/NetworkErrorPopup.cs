using Quendrix.Engine;
using Quendrix.Game.Startup;

namespace Quendrix.Game.Ui.Popups;

/// <summary>Tells that the game has to start anew, and does it. It can't be dismissed.</summary>
public sealed class NetworkErrorPopup : BasePopup
{
    public NetworkErrorPopup() => isClickOverlayToclose = false;

    public static bool IsShowing => UIManager.inst?.IsPopupActive(nameof(NetworkErrorPopup)) ?? false;

    /// <summary>Shows the texts whose keys begin with the given word: its title, message and button.</summary>
    public static void Show(string textKeys, int? errorCode = null)
    {
        var popup = UIManager.inst?.SpawnPopup<NetworkErrorPopup>();
    }
}
