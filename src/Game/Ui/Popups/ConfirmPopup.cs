using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ui.Popups;

/// <summary>A question with two answers. It answers once.</summary>
public sealed class ConfirmPopup : BasePopup
{
    private readonly Action<Result> answered;

    /// <param name="answers">Other ones than "no" and "yes".</param>
    /// <param name="cost">Of a yes.</param>
    public ConfirmPopup(string title, string message, Action<Result> answered, (string No, string Yes)? answers = null, Amount? cost = null)
    {
        this.answered = answered;
        var (no, yes) = answers ?? (Localize("no"), Localize("yes"));
        Frame = new PopupFrame(title)
        {
            Body = [new Label { Text = message, Style = Lettering.Body, Wraps = true }],
            Foot =
            [
                new Gap(), new TextButton(no, () => Answer(Result.Cancel)) { Weight = ButtonWeight.Outlined },
                new TextButton(yes, () => Answer(Result.Confirm)) { Cost = cost },
            ],
        };
    }

    /// <summary>It can't be left without one of the two.</summary>
    public bool MustBeAnswered
    {
        init => Frame.CloseButton.Active = isClickOverlayToclose = !value;
    }

    public enum Result { Confirm, Cancel, Close }

    /// <summary>Asks, and does it after a yes.</summary>
    public static void Ask(string title, string message, Action confirmed, Amount? cost = null)
    {
        UIManager.inst!.Show(new ConfirmPopup(title, message, Hear, cost: cost));

        void Hear(Result answer)
        {
            if (answer == Result.Confirm) confirmed();
        }
    }

    public override void Dismiss() => Answer(Result.Close);

    private void Answer(Result result)
    {
        if (!IsOpen) return;
        Deactivate();
        answered(result);
    }
}
