using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Showcase;

/// <summary>What the cards have in common.</summary>
internal static class Sample
{
    public static readonly PanelLook Main = new() { Fill = new Fill(0xFF12B84A, 0xFF009A33), Radius = 16, Lip = 4 };
    public static readonly PanelLook Gold = new() { Fill = new Fill(0xFFFFCF3F, 0xFFEBA400), Radius = 16, Lip = 4 };
    public static readonly PanelLook Plain = new() { Fill = SKColors.White, Radius = 16, BorderColor = Ink.Green, BorderWidth = 3 };

    public static readonly Insets CardPadding = new(28, 20);

    public static Button Button(string text, PanelLook look, Action click)
    {
        var ink = look == Main ? Ink.White : look == Gold ? new SKColor(0xFF3B2A00) : Ink.Green;
        var button = new Button
        {
            Look = look, Height = 60, Flow = new RowFlow { Padding = new Insets(30, 0), Horizontal = Align.Center },
            Children = [new Label { Text = text, Style = Lettering.Strong with { Color = ink } }],
        };
        button.Clicked.Add(click);
        return button;
    }
}
