using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;

namespace Quendrix.Game.Ui.Style;

/// <summary>A short note on dark ground: an icon, a text and what matters in it.</summary>
public sealed class Pill : Panel
{
    private readonly Label value;

    public Pill(string icon, string text = "", string value = "")
    {
        Fill = Surface.Glass;
        Radius = 25;
        Height = 50;
        Flow = new RowFlow { Spacing = 10, Padding = new Insets(20, 0) };
        Add(new Image { Width = 26, Height = 26, SpriteName = icon, Tint = Ink.Mint });
        Add(new Label { Style = Lettering.Note with { Color = Ink.Mint }, Text = text });
        Add(this.value = new Label { Style = Lettering.Note with { Color = Ink.White, Weight = FontWeight.Bold }, Text = value });
    }

    public string Value
    {
        get => value.Text;
        set => this.value.Text = value;
    }
}
