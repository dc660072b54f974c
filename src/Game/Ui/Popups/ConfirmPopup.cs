using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ui.Popups;

/// <summary>A question with two answers. It answers once for each time it is opened.</summary>
public sealed class ConfirmPopup : BasePopup
{
    private readonly Label message = new() { Style = Lettering.Body, Wraps = true };
    private readonly TextButton cancelButton;
    private readonly TextButton confirmButton;
    private (string No, string Yes)? answers;
    private Action<Result>? callback;

    public ConfirmPopup()
    {
        cancelButton = new TextButton(click: () => Answer(Result.Cancel)) { Weight = ButtonWeight.Outlined };
        confirmButton = new TextButton(click: () => Answer(Result.Confirm));
        Frame = new PopupFrame { Body = [message], Foot = [new Gap(), cancelButton, confirmButton] };
    }

    public enum Result { Confirm, Cancel, Close }

    /// <summary>Other answers than "no" and "yes", for the question that comes next.</summary>
    public void SetPopup(string txNoButton, string txYesButton) => answers = (txNoButton, txYesButton);

    public void ShowMessage(string title, string message, Action<Result>? callbackFunction)
    {
        Frame.Title = title;
        this.message.Text = message;
        (cancelButton.Text, confirmButton.Text) = answers ?? (Localize("no"), Localize("yes"));
        answers = null;
        callback = callbackFunction;
    }

    public override void Dismiss() => Answer(Result.Close);

    private void Answer(Result result)
    {
        if (!popupActive || isClose) return;
        var tell = callback;
        callback = null;
        Deactivate();
        tell?.Invoke(result);
    }
}
