using Quendrix.Engine.Drawing;
using SkiaSharp;

namespace Quendrix.Game.Ui.Style;

/// <summary>How much a button asks to be pressed.</summary>
public sealed record ButtonWeight(PanelLook Look, SKColor TextColor)
{
    /// <summary>The one thing that a card or popup is for.</summary>
    public static readonly ButtonWeight Main =
        new(new PanelLook { Fill = new Fill(0xFF12B84A, 0xFF009A33), Radius = 16, Lip = 4 }, Ink.White);

    /// <summary>All other things that can be done.</summary>
    public static readonly ButtonWeight Outlined =
        new(new PanelLook { Fill = Surface.Head, Radius = 16, BorderColor = Ink.Green, BorderWidth = 3 }, Ink.Green);

    /// <summary>What costs or wins.</summary>
    public static readonly ButtonWeight Gold =
        new(new PanelLook { Fill = new Fill(0xFFFFCF3F, 0xFFEBA400), Radius = 16, Lip = 4 }, 0xFF3B2A00);

    /// <summary>What can't be taken back.</summary>
    public static readonly ButtonWeight Danger =
        new(new PanelLook { Fill = new Fill(0xFFE8604F, 0xFFC93A2E), Radius = 16, Lip = 4 }, Ink.White);

    /// <summary>Stands back on dark ground.</summary>
    public static readonly ButtonWeight Glass = new(new PanelLook { Fill = Surface.Glass, Radius = 18 }, Ink.White);

    private static readonly ButtonWeight Grey = new(new PanelLook { Fill = Surface.Resting, Radius = 16 }, Ink.Resting);

    /// <summary>While it can't be pressed. The text may say why, so the ground pales and not the words.</summary>
    public ButtonWeight Resting => this == Glass ? this with { TextColor = Ink.Mint } : Grey;
}
