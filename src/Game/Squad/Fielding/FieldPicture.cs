using Quendrix.Engine.Drawing;
using SkiaSharp;

namespace Quendrix.Game.Squad.Fielding;

/// <summary>Grass, rope, ring, pitch and creases. Its lines grow with the field.</summary>
internal sealed record FieldPicture : IPaintable
{
    /// <summary>The field's height for which the lines below are measured.</summary>
    public const float Height = 900;

    private const float ShadowBlur = 40;
    private const float ShadowFall = 18;
    private const float Margin = ShadowBlur * 1.5f + ShadowFall;

    private const float Stripe = 70;
    private const float Rope = 8;
    private const float RingWidth = 0.66f;
    private const float RingHeight = 0.62f;

    private const float PitchWidth = 60;
    private const float PitchLength = 250;
    private const float WicketFromMiddle = 84;
    private const float CreaseBeforeWicket = 17;
    private const float StumpGap = 8;

    private static readonly SKColor LightGrass = 0xFF38AB59;
    private static readonly SKColor DarkGrass = 0xFF2F9E4F;
    private static readonly SKColor Clay = 0xFFD9C28D;
    private static readonly SKColor WornClay = 0xFFD0B97F;
    private static readonly SKColor Chalk = 0xE6FFFFFF;
    private static readonly SKColor Wood = 0xFF7A4A21;

    /// <summary>How far the shadow of a field of this height reaches beyond its rope.</summary>
    public static float Overhang(float height) => height * Margin / Height;

    /// <param name="unit">How large the field is drawn.</param>
    public static void DrawRope(SKCanvas canvas, SKRect field, SKColor color, float unit = 1)
    {
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = Rope * unit, Color = color };
        field.Inflate(-Rope * unit / 2, -Rope * unit / 2);
        canvas.DrawOval(field, paint);
    }

    public void Draw(SKCanvas canvas, SKRect target)
    {
        // The margin belongs to the picture: the field is what is left of the target.
        var unit = target.Height / (Height + 2 * Margin);
        canvas.Save();
        canvas.Translate(target.MidX, target.MidY);
        canvas.Scale(unit);
        var half = target.Width / unit / 2 - Margin;
        var field = new SKRect(-half, -Height / 2, half, Height / 2);
        DrawShadow(canvas, field);
        DrawGrass(canvas, field);
        DrawRing(canvas, field);
        DrawPitch(canvas);
        canvas.Restore();
    }

    private static void DrawShadow(SKCanvas canvas, SKRect field)
    {
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, ShadowBlur / 2);
        using var paint = new SKPaint { Color = 0x77000000, MaskFilter = blur };
        field.Offset(0, ShadowFall);
        canvas.DrawOval(field, paint);
    }

    private static void DrawGrass(SKCanvas canvas, SKRect field)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = LightGrass };
        using var oval = OvalIn(field);
        canvas.Save();
        canvas.ClipPath(oval, antialias: true);
        canvas.DrawPaint(paint);
        paint.Color = DarkGrass;
        for (var y = field.Top; y < field.Bottom; y += 2 * Stripe) canvas.DrawRect(field.Left, y, field.Width, Stripe, paint);
        DrawLight(canvas, field);
        canvas.Restore();
        DrawRope(canvas, field, 0xFFD5EDDC);
    }

    /// <summary>The middle lies in the light of the masts.</summary>
    private static void DrawLight(SKCanvas canvas, SKRect field)
    {
        using var light = SKShader.CreateRadialGradient(SKPoint.Empty, field.Height / 2,
            [0x1CFFFFFF, 0x00FFFFFF, 0x26003018], [0, 0.55f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = light, IsDither = true };
        canvas.DrawRect(field, paint);
    }

    private static void DrawRing(SKCanvas canvas, SKRect field)
    {
        using var dashes = SKPathEffect.CreateDash([12, 9], 0);
        using var paint = new SKPaint
        {
            IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 4, Color = 0x88FFFFFF, PathEffect = dashes,
        };
        field.Inflate(field.Width * (RingWidth - 1) / 2, field.Height * (RingHeight - 1) / 2);
        canvas.DrawOval(field, paint);
    }

    private static void DrawPitch(SKCanvas canvas)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = Clay };
        canvas.DrawRoundRect(SKRect.Create(-PitchWidth / 2, -PitchLength / 2, PitchWidth, PitchLength), 6, 6, paint);
        DrawEnd(canvas, paint);
        canvas.Scale(1, -1);
        DrawEnd(canvas, paint);
    }

    /// <summary>The upper end: worn clay, two creases and the stumps.</summary>
    private static void DrawEnd(SKCanvas canvas, SKPaint paint)
    {
        const float wicket = -WicketFromMiddle, popping = wicket + CreaseBeforeWicket;
        paint.Color = WornClay;
        canvas.DrawRoundRect(SKRect.Create(-20, popping, 40, 26), 10, 10, paint);

        (paint.Color, paint.StrokeWidth) = (Chalk, 2.5f);
        canvas.DrawLine(-PitchWidth / 2, popping, PitchWidth / 2, popping, paint);
        canvas.DrawLine(-PitchWidth / 2 + 8, wicket, PitchWidth / 2 - 8, wicket, paint);

        paint.Color = Wood;
        for (var stump = -1; stump <= 1; stump++) canvas.DrawCircle(stump * StumpGap, wicket, 2.6f, paint);
    }

    private static SKPath OvalIn(SKRect field)
    {
        using var shape = new SKPathBuilder();
        shape.AddOval(field);
        return shape.Detach();
    }
}
