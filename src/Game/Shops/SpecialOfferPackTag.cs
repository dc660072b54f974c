using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Shops;

/// <summary>An offer on the home page. It slides in and waits there.</summary>
internal sealed class SpecialOfferPackTag : Button
{
    private const float SlideSeconds = 0.3f;
    private const float SlideFrom = 120;

    /// <param name="note">Below the title, such as the time that is left.</param>
    public SpecialOfferPackTag(string picture, string title, Label note, Fill ground, Action click)
    {
        Look = new PanelLook { Fill = ground, Radius = 18, Shadow = Surface.CardShadow };
        Grow = 1;
        Flow = new RowFlow { Spacing = 14, Padding = new Insets(18, 6) };
        note.Style = Lettering.Print with { Color = Ink.White };
        note.SmallestSize = Lettering.Smallest;
        Children =
        [
            new Image { Width = 48, Height = 48, SpriteName = picture },
            new Column
            {
                Width = 0, Grow = 1,
                Children = [new Label { Text = title, Style = Lettering.Strong with { Color = Ink.White, Size = 24, LineHeight = 0.9f }, SmallestSize = Lettering.Smallest }, note],
            },
            new Image { Width = 26, Height = 26, SpriteName = "forward" },
        ];
        Clicked.Add(click);
    }

    /// <param name="delay">So that several come one after the other.</param>
    public void AnimStart(float delay)
    {
        Opacity = 0;
        Animate(SlideSeconds, progress => (Opacity, Position) = (progress, new(SlideFrom * (1 - progress), 0)), EaseType.easeInOutSine, delay);
    }
}
