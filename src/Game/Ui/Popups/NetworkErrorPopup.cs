using Quendrix.Engine;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ui.Popups;

/// <summary>Tells that the game has to start anew, and does it. It can't be dismissed, not by a change of the scene either.</summary>
public sealed class NetworkErrorPopup : BasePopup
{
    private const int AboveOtherPopups = 20;

    private readonly TextButton retryConnectBtn;
    private readonly Action? callbackButtonPressed;

    private NetworkErrorPopup(string title, string message, string button, Action? callbackButtonPressed, ButtonWeight? weight)
    {
        this.callbackButtonPressed = callbackButtonPressed;
        Active = false;
        isClickOverlayToclose = false;
        Order = AboveOtherPopups;
        retryConnectBtn = new TextButton(button, RetryConnection) { Weight = weight ?? ButtonWeight.Main };
        Frame = new PopupFrame(title) { Body = [new Label { Text = message, Style = Lettering.Body, Wraps = true }], Foot = [new Gap(), retryConnectBtn] };
        Frame.CloseButton.Active = false;
    }

    public static bool IsShowing => Stage.Current.Kept.First<NetworkErrorPopup>() is not null;

    /// <summary>Shows the texts whose keys begin with the given word: its title, message and button.</summary>
    /// <param name="callbackButtonPressed">What the button does before it starts the game anew.</param>
    /// <param name="weight">Not the main one for what can't be taken back: that is pressed by Enter, too.</param>
    public static void Show(string textKeys, int? errorCode = null, Action? callbackButtonPressed = null, ButtonWeight? weight = null)
    {
        var message = Localize($"{textKeys}_message");
        if (errorCode is { } code) message += "\n" + Localize("error_code", code);
        Show(Localize($"{textKeys}_title"), message, Localize($"{textKeys}_button"), callbackButtonPressed, weight);
    }

    /// <summary>The first reason stands; what goes wrong after it is only its consequence.</summary>
    public static void Show(string title, string message, string button, Action? callbackButtonPressed = null, ButtonWeight? weight = null)
    {
        if (IsShowing)
        {
            Log.Warning($"NetworkErrorPopup is already active. It doesn't say: {message}");
            return;
        }
        Stage.Current.Kept.Add(new NetworkErrorPopup(title, message, button, callbackButtonPressed, weight)).Activate();
    }

    private void RetryConnection()
    {
        callbackButtonPressed?.Invoke();
        retryConnectBtn.Interactable = false;
        LoadSceneManager.Restart();
    }
}
