using SkiaSharp;

namespace Quendrix.Game.Club.Drawing;

/// <summary>Draws an emblem: a framed field with a fold down its middle, lit from above, and its figures.</summary>
internal sealed class EmblemSprite(object subject, EmblemDesign design) : BoxSprite(subject)
{
    private static readonly SKPath RightHalf = SKPath.ParseSvgPathData("M128 0 H256 V256 H128Z");
    private static readonly SKPath UpperHalf = SKPath.ParseSvgPathData("M0 20 H256 V128 H0Z");
    private static readonly SKPath LowerHalf = SKPath.ParseSvgPathData("M0 140 H256 V240 H0Z");

    private static readonly SKColor Fold = 0x2E000000;

    protected override void Paint(ArtBrush brush)
    {
        foreach (var layer in design.Behind) layer.Draw(brush);
        brush.Scaled(design.Scale, () => PaintShield(brush));
    }

    private void PaintShield(ArtBrush brush)
    {
        using var shape = SKPath.ParseSvgPathData(EmblemShapes.OutlineOf(design.Shape));
        DrawFrame(brush, shape);
        brush.Inside(shape, () => DrawField(brush, shape));
        foreach (var layer in design.Figures) layer.Draw(brush);
    }

    private void DrawFrame(ArtBrush brush, SKPath shape)
    {
        brush.Grown(shape, (SKColor)0x60203028, 29);
        brush.Grown(shape, design.Frame, 25);
        brush.Line(shape, design.Frame with { From = design.Frame.To, To = design.Frame.From }, 8);
    }

    private void DrawField(ArtBrush brush, SKPath shape)
    {
        brush.Fill(design.Ground);
        foreach (var layer in design.Field) layer.Draw(brush);
        brush.Fill(RightHalf, Fold);
        brush.Fill(UpperHalf, new(0x50FFFFFF, 0x00FFFFFF));
        brush.Fill(LowerHalf, new(0x00000000, 0x40000000));
        brush.Line(shape, (SKColor)0x38000000, 8);
    }
}
