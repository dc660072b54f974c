using Quendrix.Engine;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Startup;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ui.Popups;

/// <summary>Tells that the game has to start anew, and does it. It can't be dismissed, not by a change of the scene either.</summary>
public sealed class NetworkErrorPopup : BasePopup
{
    private const int AboveOtherPopups = 20;

    private readonly Label message = new() { Style = Lettering.Body, Wraps = true };
    private readonly TextButton retryConnectBtn;
    private Uri? storePage;

    public NetworkErrorPopup()
    {
        isClickOverlayToclose = false;
        Order = AboveOtherPopups;
        retryConnectBtn = new TextButton("", RetryConnection);
        Frame = new PopupFrame { Body = [message], Foot = [new Gap(), retryConnectBtn] };
        Frame.CloseButton.Active = false;
    }

    public static bool IsShowing => Stage.Current.Kept.First<NetworkErrorPopup>() is not null;

    /// <summary>Shows the texts whose keys begin with the given word: its title, message and button.</summary>
    /// <param name="storePage">Opened by the button, for a new version of the game.</param>
    public static void Show(string textKeys, int? errorCode = null, Uri? storePage = null)
    {
        var message = Localize($"{textKeys}_message");
        if (errorCode is { } code) message += "\n" + Localize("error_code", code);
        Show(Localize($"{textKeys}_title"), message, Localize($"{textKeys}_button"), storePage);
    }

    /// <summary>The first reason stands; what goes wrong after it is only its consequence.</summary>
    public static void Show(string title, string message, string button, Uri? storePage = null)
    {
        if (IsShowing)
        {
            Log.Warning($"NetworkErrorPopup is already active. It doesn't say: {message}");
            return;
        }
        var popup = Stage.Current.Kept.Add(new NetworkErrorPopup { Active = false, storePage = storePage });
        (popup.Frame.Title, popup.message.Text, popup.retryConnectBtn.Text) = (title, message, button);
        popup.Activate();
    }

    private void RetryConnection()
    {
        if (storePage is not null) Stage!.Services.Desktop.OpenLink(storePage);
        retryConnectBtn.Interactable = false;
        LoadSceneManager.Restart();
    }
}
