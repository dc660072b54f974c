/*
 * Draws a short text centred in a disc whose colour follows from the text alone. Setting Text
 * changes both together, so callers never choose a colour themselves.
 */
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Live;
using SkiaSharp;

namespace Quendrix.Game.Reports;

/// <summary>What a ball brought, in a coloured disc: "4", "W" for a wicket, "50" for a milestone.</summary>
public sealed class BallToken : Panel
{
    private static readonly SKColor Four = 0xFF3689F3;
    private static readonly SKColor Six = 0xFF8A5CD6;
    private static readonly SKColor Wicket = 0xFFDC483C;
    private static readonly SKColor Milestone = 0xFFD99A00;
    /// <summary>
    /// The leading 22 is the alpha: a faint white that lets the background through.
    /// </summary>
    private static readonly SKColor Plain = 0x22FFFFFF;

    private readonly Label label;

    public BallToken(float size = 52, string text = "")
    {
        Size = new(size);
        // Half the side as corner radius turns the square into a circle.
        Radius = size / 2;
        Add(label = new Label
        {
            Place = Place.Fill, Style = new TextStyle(size * 0.46f, FontWeight.Bold), SmallestSize = Lettering.Smallest, TextAlign = Align.Center,
            VerticalAlign = Align.Center,
        });
        // Goes through the property, which also picks the fill, and therefore has to come after
        // the label is created.
        Text = text;
    }

    public string Text
    {
        get => label.Text;
        set
        {
            label.Text = value;
            // Compares whole strings: "5" and the empty text both get the plain disc.
            Fill = value switch
            {
                "4" => Four,
                "6" => Six,
                ScoreTicker.Wicket => Wicket,
                "30" or "50" or "100" => Milestone,
                _ => Plain,
            };
        }
    }
}
