using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;

namespace Quendrix.Game.Ui.Style;

/// <summary>Stands where a list or card has nothing to show, and says why, perhaps with a button that changes it.</summary>
public sealed class EmptyNote : Column
{
    private readonly Label label = new() { Style = Lettering.Body with { Color = Ink.Soft }, Wraps = true, TextAlign = Align.Center };

    public EmptyNote(string text, TextButton? button = null, string picture = "empty")
        : base(spacing: 20, padding: new Insets(40, 28), align: Align.Center, horizontal: Align.Center)
    {
        Grow = 1;
        Add(new Image { Width = 96, Height = 96, SpriteName = picture, Grey = true, Opacity = 0.7f });
        Add(label).Text = text;
        if (button is not null) Add(button);
    }

    public string Text
    {
        set => label.Text = value;
    }
}
