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

    private readonly Image picture;
    private readonly Label name;
    private readonly Column texts;
    private readonly Image arrow = new() { Width = 26, Height = 26, SpriteName = "forward" };

    /// <param name="note">Below the title, such as the time that is left.</param>
    public SpecialOfferPackTag(string picture, string title, Label note, Fill ground, Action click)
    {
        Look = new PanelLook { Fill = ground, Radius = 18, Shadow = Surface.CardShadow };
        Grow = 1;
        note.Style = Lettering.Print with { Color = Ink.White, LineHeight = 0.7f };
        note.SmallestSize = Lettering.Smallest;
        Children =
        [
            this.picture = new Image { SpriteName = picture },
            texts = new Column
            {
                Children =
                [
                    name = new Label
                    {
                        Text = title, Style = Lettering.Strong with { Color = Ink.White, Size = 24, LineHeight = 0.9f },
                        SmallestSize = Lettering.Smallest,
                    },
                    note,
                ],
            },
            arrow,
        ];
        Clicked.Add(click);
    }

    /// <summary>The fewer offers there are, the more room each has for more than its name.</summary>
    public void MakeRoom(int offers)
    {
        var isAlone = offers == 1;
        picture.Width = picture.Height = offers switch { 1 => 130, 2 => 64, _ => 48 };
        Flow = isAlone
            ? new ColumnFlow { Spacing = 16, Padding = new Insets(18), Horizontal = Align.Center, Vertical = Align.Center }
            : new RowFlow { Spacing = 12, Padding = new Insets(14, 6) };
        texts.Flow = new ColumnFlow { Horizontal = isAlone ? Align.Center : Align.Stretch };
        (texts.Width, texts.Grow, arrow.Active) = isAlone ? (float.NaN, 0, false) : (0, 1, offers == 2);
        name.Wraps = offers == 2;
    }

    /// <param name="delay">So that several come one after the other.</param>
    public void AnimStart(float delay)
    {
        Opacity = 0;
        Animate(SlideSeconds, progress => (Opacity, Position) = (progress, new(SlideFrom * (1 - progress), 0)), EaseType.easeInOutSine, delay);
    }
}
