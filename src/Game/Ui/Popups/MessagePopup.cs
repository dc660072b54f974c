namespace Quendrix.Game.Ui.Popups;

/// <summary>A message with an OK button.</summary>
public sealed class MessagePopup : BasePopup
{
    private Action? callback;

    /// <param name="callbackFunction">Runs once when the popup closes, however it closes.</param>
    public void Show(string titleText, string messageText, Action? callbackFunction = null, float? delayBeforeAutoClose = null)
    {
        callback = callbackFunction;
    }

    public override void Deactivate()
    {
        base.Deactivate();
        var run = callback;
        callback = null;
        run?.Invoke();
    }
}
