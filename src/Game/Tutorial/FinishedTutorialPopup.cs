using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Rewards;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Tutorial;

/// <summary>A chapter is done. Here stands what it brought, and what comes next.</summary>
internal sealed class FinishedTutorialPopup : RewardPopup
{
    private readonly Confetti confetti = new();

    /// <param name="shown">What the player has won so far.</param>
    /// <param name="won">What of it is new, and flies to the top bar.</param>
    public FinishedTutorialPopup(string title, string text, string answer, Goods shown, Goods won)
    {
        Reward = won;
        Frame = new PopupFrame(title, width: 720)
        {
            Body =
            [
                Source = new Panel
                {
                    Fill = Surface.Banner, Radius = 20, Flow = new RowFlow { Spacing = 24, Padding = new Insets(20, 16), Horizontal = Align.Center },
                    Children = [.. shown.ByKind().Select(static kind => RewardItemPopup.Picture(kind.Type, kind.Type.Format(kind.Amount)))],
                },
                new RichLabel { Text = text, Style = Lettering.Medium, Wraps = true, TextAlign = Align.Center },
            ],
            Foot = [new Gap(), new TextButton(answer, Dismiss)],
        };
        Frame.CloseButton.Active = isClickOverlayToclose = false;
        Content.Add(confetti);
    }

    public override void Activate()
    {
        base.Activate();
        SoundManager.Instance.Play("congrat");
        confetti.PlayOnce();
    }
}
