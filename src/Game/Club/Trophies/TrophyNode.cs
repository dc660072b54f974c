using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Model.Alliance;
using SkiaSharp;

namespace Quendrix.Game.Club.Trophies;

/// <summary>
/// A cup of the alliance league, which can turn. Its body looks the same from all sides, so handles and light tell how far it is.
/// </summary>
internal sealed class TrophyNode : Element, IEachFrame
{
    private const float SecondsOfTurn = 2;
    private const float Handle = 0.36f;

    private static readonly SKPath Body = SKPath.ParseSvgPathData(
        "M22 10 H78 Q78 46 62 60 Q56 65 55 72 V80 Q57 86 70 90 V98 H30 V90 Q43 86 45 80 V72 Q44 65 38 60 Q22 46 22 10Z");

    private static readonly SKPath Plinth = SKPath.ParseSvgPathData("M24 98 H76 L80 118 H20Z");

    private float angle;

    public AllianceTrophy Trophy { get; init; }

    /// <summary>Let go, it turns on until its front is to be seen again.</summary>
    public bool IsTurning { get; set; }

    /// <summary>Once around.</summary>
    public void Turn() => angle = float.Epsilon;

    private (SKColor Dark, SKColor Main, SKColor Light) Metal => Trophy switch
    {
        AllianceTrophy.FirstPriceTrophy => (0xFFB97800, 0xFFF2B01E, 0xFFFFEFA8),
        AllianceTrophy.SeacondPriceTrophy => (0xFF7D8A92, 0xFFB9C6CD, 0xFFF7FBFD),
        AllianceTrophy.ThirdPriceTrophy => (0xFF7E4420, 0xFFC77B45, 0xFFF6CDA5),
        _ => (0xFF29583F, 0xFF4D8F6C, 0xFFBFE3CD),
    };

    public void EachFrame(float seconds)
    {
        if (!IsTurning && angle == 0) return;
        angle += seconds / SecondsOfTurn;
        if (angle >= 1) angle = IsTurning ? angle % 1 : 0;
        Redraw();
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        var scale = Math.Min(size.X / 100, size.Y / 120);
        canvas.Save();
        canvas.Translate((size.X - 100 * scale) / 2, size.Y - 120 * scale);
        canvas.Scale(scale);
        var (sin, cos) = MathF.SinCos(angle * MathF.Tau);
        // One handle is behind the cup while the other is before it.
        DrawHandle(canvas, sin >= 0 ? cos : -cos, isNear: false);
        DrawBody(canvas, cos);
        DrawHandle(canvas, sin >= 0 ? -cos : cos, isNear: MathF.Abs(sin) > Handle);
        canvas.Restore();
    }

    private void DrawBody(SKCanvas canvas, float cos)
    {
        var (dark, main, light) = Metal;
        var shine = 0.4f + 0.22f * cos;
        using var shader = SKShader.CreateLinearGradient(new SKPoint(20, 0), new SKPoint(80, 0), [dark, main, light, main, dark],
            [0, shine - 0.2f, shine, shine + 0.22f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        canvas.DrawPath(Body, paint);
        using var wood = new SKPaint { IsAntialias = true, Color = 0xFF4A2F1D };
        canvas.DrawPath(Plinth, wood);
        using var rim = new SKPaint { IsAntialias = true, Color = dark };
        canvas.DrawOval(50, 10, 28, 5, rim);
    }

    /// <param name="side">From −1, at the left, to 1.</param>
    private void DrawHandle(SKCanvas canvas, float side, bool isNear)
    {
        var (dark, main, _) = Metal;
        using var line = new SKPaint
        {
            IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 6, Color = isNear ? main : dark, StrokeCap = SKStrokeCap.Round,
        };
        using var curve = new SKPathBuilder();
        curve.MoveTo(50 + 27 * side, 20);
        curve.CubicTo(50 + 56 * side, 14, 50 + 52 * side, 50, 50 + 16 * side, 56);
        using var path = curve.Detach();
        canvas.DrawPath(path, line);
    }
}
