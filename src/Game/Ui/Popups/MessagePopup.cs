using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ui.Popups;

/// <summary>A message with an OK button. It can close by itself after some seconds.</summary>
public sealed class MessagePopup : BasePopup, IEachFrame
{
    private readonly Label message = new() { Style = Lettering.Body, Wraps = true };
    private Action? callback;
    private float? delayBeforeAutoClose;

    public MessagePopup() => Frame = new PopupFrame { Body = [message], Foot = [new Gap(), new TextButton(Localize("ok"), Deactivate)] };

    /// <param name="callbackFunction">Runs once when the popup closes, however it closes.</param>
    public void Show(string titleText, string messageText, Action? callbackFunction = null, float? delayBeforeAutoClose = null)
    {
        Frame.Title = titleText;
        message.Text = messageText;
        callback = callbackFunction;
        this.delayBeforeAutoClose = delayBeforeAutoClose;
    }

    public override void Deactivate()
    {
        base.Deactivate();
        delayBeforeAutoClose = null;
        var run = callback;
        callback = null;
        run?.Invoke();
    }

    public void EachFrame(float seconds)
    {
        if (delayBeforeAutoClose is null) return;
        delayBeforeAutoClose -= seconds;
        if (delayBeforeAutoClose <= 0) Deactivate();
    }
}
