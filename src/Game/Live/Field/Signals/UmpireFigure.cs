using Quendrix.Engine.Drawing;
using SkiaSharp;
using static Quendrix.Game.Live.Field.Signals.LiveMatch2DUmpire;

namespace Quendrix.Game.Live.Field.Signals;

/// <summary>The umpire from the front, in a box of 200 by 240.</summary>
internal sealed record UmpireFigure(SIGNAL Signal) : IPaintable
{
    private const float Width = 200;
    private const float ShoulderY = 96;
    private const float ShoulderX = 26;
    private const float ArmWidth = 19;

    private static readonly SKColor Coat = 0xFFF7FAF9;
    private static readonly SKColor CoatShade = 0xFFCBD8D3;
    private static readonly SKColor Trousers = 0xFF1D2B33;
    private static readonly SKColor Skin = 0xFFC98D63;
    private static readonly SKColor Band = 0xFFDC483C;

    /// <summary>Elbow and hand of the arm on the right, from its shoulder.</summary>
    private (SKPoint Elbow, SKPoint Hand) RightArm => Signal switch
    {
        SIGNAL.B4 => (new(32, 8), new(62, -6)),
        SIGNAL.B6 => (new(14, -36), new(20, -76)),
        SIGNAL.OUT => (new(16, -30), new(14, -66)),
        SIGNAL.NO_BALL or SIGNAL.WB => (new(31, 0), new(62, 0)),
        _ => Hanging,
    };

    /// <summary>Measured as the right one, and drawn mirrored.</summary>
    private (SKPoint Elbow, SKPoint Hand) LeftArm => Signal switch
    {
        SIGNAL.B6 or SIGNAL.WB => RightArm,
        _ => Hanging,
    };

    private static (SKPoint Elbow, SKPoint Hand) Hanging => (new(10, 36), new(6, 70));

    public void Draw(SKCanvas canvas, SKRect target)
    {
        canvas.Save();
        canvas.Translate(target.MidX, target.Top);
        canvas.Scale(target.Width / Width);
        using var paint = new SKPaint { IsAntialias = true, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
        DrawBody(canvas, paint);
        DrawArm(canvas, paint, RightArm);
        canvas.Save();
        canvas.Scale(-1, 1);
        DrawArm(canvas, paint, LeftArm);
        canvas.Restore();
        DrawHead(canvas, paint);
        if (Signal == SIGNAL.B4) DrawWaving(canvas, paint);
        canvas.Restore();
    }

    private static void DrawBody(SKCanvas canvas, SKPaint paint)
    {
        paint.Color = Trousers;
        canvas.DrawRoundRect(SKRect.Create(-24, 160, 21, 76), 8, 8, paint);
        canvas.DrawRoundRect(SKRect.Create(3, 160, 21, 76), 8, 8, paint);
        paint.Color = Coat;
        canvas.DrawRoundRect(SKRect.Create(-34, 84, 68, 98), 18, 18, paint);
        paint.Color = CoatShade;
        canvas.DrawRect(-1, 100, 2, 80, paint);
        canvas.DrawCircle(8, 116, 2.5f, paint);
        canvas.DrawCircle(8, 140, 2.5f, paint);
    }

    private void DrawArm(SKCanvas canvas, SKPaint paint, (SKPoint Elbow, SKPoint Hand) arm)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(ShoulderX, ShoulderY);
        builder.LineTo(ShoulderX + arm.Elbow.X, ShoulderY + arm.Elbow.Y);
        builder.LineTo(ShoulderX + arm.Hand.X, ShoulderY + arm.Hand.Y);
        using var path = builder.Detach();
        paint.Style = SKPaintStyle.Stroke;
        (paint.Color, paint.StrokeWidth) = (CoatShade, ArmWidth + 3);
        canvas.DrawPath(path, paint);
        (paint.Color, paint.StrokeWidth) = (Coat, ArmWidth);
        canvas.DrawPath(path, paint);
        paint.Style = SKPaintStyle.Fill;
        paint.Color = Skin;
        var hand = new SKPoint(ShoulderX + arm.Hand.X, ShoulderY + arm.Hand.Y);
        canvas.DrawCircle(hand, 10, paint);
        if (Signal == SIGNAL.OUT && arm == RightArm)
            canvas.DrawRoundRect(SKRect.Create(hand.X - 3.5f, hand.Y - 25, 7, 22), 3.5f, 3.5f, paint);
    }

    private static void DrawHead(SKCanvas canvas, SKPaint paint)
    {
        paint.Color = Skin;
        canvas.DrawRect(-8, 70, 16, 20, paint);
        canvas.DrawCircle(0, 58, 20, paint);
        paint.Color = Coat;
        canvas.DrawRoundRect(SKRect.Create(-19, 22, 38, 28), 12, 12, paint);
        canvas.DrawOval(0, 48, 34, 7, paint);
        paint.Color = Band;
        canvas.DrawRect(-19, 40, 38, 5, paint);
    }

    /// <summary>For a four the arm goes to and fro.</summary>
    private static void DrawWaving(SKCanvas canvas, SKPaint paint)
    {
        (paint.Style, paint.StrokeWidth, paint.Color) = (SKPaintStyle.Stroke, 4, 0xD0FFFFFF);
        canvas.DrawArc(SKRect.Create(52, 48, 40, 40), 200, 110, false, paint);
        canvas.DrawArc(SKRect.Create(52, 94, 40, 40), 50, 110, false, paint);
    }
}
