using Quendrix.Engine.Layout;
using SkiaSharp;

namespace Quendrix.Engine.Drawing;

/// <summary>
/// Sprites and panels as pixels of the size at which they are shown: made once and kept, which draws ten times as fast and sharper.
/// When room is short, those that weren't drawn for the longest time go.
/// </summary>
public sealed class KeptPictures(Stage stage)
{
    /// <summary>Room is kept for so many pictures as large as the window.</summary>
    private const int Screens = 4;

    /// <summary>A picture may be stretched a little, as when a popup swings past its size, before a larger one is made.</summary>
    private const float Stretch = 1.15f;

    /// <summary>What is shown smaller than this is about to vanish.</summary>
    private const float SmallestZoom = 1 / 16f;

    private static readonly SKSamplingOptions Exact = new(SKFilterMode.Nearest);
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    private readonly Dictionary<Key, Kept> pictures = [];

    public int Count => pictures.Count;

    /// <summary>Memory that the pictures take.</summary>
    public long Bytes { get; private set; }

    private long Limit => (long)(stage.PixelSize.X * stage.PixelSize.Y * 4 * Screens);

    /// <summary>Draws something into a rectangle of UI units. Where it isn't turned or scaled it lies on whole pixels.</summary>
    /// <param name="tint">Multiplied with its colours.</param>
    public void Draw(SKCanvas canvas, IPaintable subject, SKRect target, SKColor tint, bool grey = false)
    {
        if (target.Width <= 0 || target.Height <= 0 || tint.Alpha == 0) return;
        var matrix = canvas.TotalMatrix;
        var scale = ScaleFor(matrix);
        var picture = Picture(subject, PixelsOf(target.Size, scale), scale, tint, grey);
        var sampling = MoveTo(canvas, matrix, target, scale, new SKSizeI(picture.Width, picture.Height));
        canvas.DrawImage(picture, 0, 0, sampling, Brush.Picture(tint.Alpha / 255f));
        canvas.SetMatrix(matrix);
    }

    /// <summary>
    /// Draws something that may move slowly: it lies between pixels too, or it would stutter. It is kept twice as large for that.
    /// </summary>
    public void DrawGliding(SKCanvas canvas, IPaintable subject, SKRect target, float opacity)
    {
        if (target.Width <= 0 || target.Height <= 0 || opacity <= 0) return;
        var scale = 2 * ScaleFor(canvas.TotalMatrix);
        var picture = Picture(subject, PixelsOf(target.Size, scale), scale, SKColors.White, grey: false);
        canvas.DrawImage(picture, target, Smooth, Brush.Picture(opacity));
    }

    /// <summary>Draws a sprite whose edges keep their size while its middle is stretched.</summary>
    public void DrawSliced(SKCanvas canvas, Sprite sprite, SKRect target, Insets edges, SKColor tint, bool grey = false)
    {
        if (target.Width <= 0 || target.Height <= 0 || tint.Alpha == 0) return;
        var matrix = canvas.TotalMatrix;
        var scale = ScaleFor(matrix);
        var size = PixelsOf(target.Size, scale);
        var picture = Picture(sprite, PixelsOf(new SKSize(sprite.NaturalSize.X, sprite.NaturalSize.Y), scale), scale, tint, grey);
        MoveTo(canvas, matrix, target, scale, size);
        canvas.DrawImageNinePatch(picture, Middle(picture, edges, scale), new SKRect(0, 0, size.Width, size.Height),
            SKFilterMode.Linear, Brush.Picture(tint.Alpha / 255f));
        canvas.SetMatrix(matrix);
    }

    private static SKRectI Middle(SKImage picture, Insets edges, float scale)
    {
        var (left, top) = ((int)MathF.Round(edges.Left * scale), (int)MathF.Round(edges.Top * scale));
        return new SKRectI(left, top,
            Math.Max(left + 1, picture.Width - (int)MathF.Round(edges.Right * scale)),
            Math.Max(top + 1, picture.Height - (int)MathF.Round(edges.Bottom * scale)));
    }

    /// <summary>Lets the canvas count in the picture's pixels from the target's corner on.</summary>
    private static SKSamplingOptions MoveTo(SKCanvas canvas, SKMatrix matrix, SKRect target, float scale, SKSizeI size)
    {
        if (IsUpright(matrix, scale))
        {
            var corner = matrix.MapPoint(target.Left, target.Top);
            canvas.SetMatrix(SKMatrix.CreateScaleTranslation(MathF.Sign(matrix.ScaleX), MathF.Sign(matrix.ScaleY),
                MathF.Round(corner.X), MathF.Round(corner.Y)));
            return Exact;
        }
        canvas.SetMatrix(matrix.PreConcat(SKMatrix.CreateScaleTranslation(
            target.Width / size.Width, target.Height / size.Height, target.Left, target.Top)));
        return Smooth;
    }

    /// <summary>Pixels for a UI unit: those of the window, doubled or halved when the sprite is shown much larger or smaller.</summary>
    private float ScaleFor(SKMatrix matrix)
    {
        var across = MathF.Sqrt(matrix.ScaleX * matrix.ScaleX + matrix.SkewY * matrix.SkewY);
        var down = MathF.Sqrt(matrix.ScaleY * matrix.ScaleY + matrix.SkewX * matrix.SkewX);
        var zoom = Math.Max(across, down) / stage.PixelsPerUnit;
        return stage.PixelsPerUnit * MathF.Pow(2, MathF.Ceiling(MathF.Log2(Math.Max(SmallestZoom, zoom) / Stretch)));
    }

    private static SKSizeI PixelsOf(SKSize size, float scale) =>
        new(Math.Max(1, (int)MathF.Round(size.Width * scale)), Math.Max(1, (int)MathF.Round(size.Height * scale)));

    /// <summary>Shown at the size of its pixels; it may be mirrored.</summary>
    private static bool IsUpright(SKMatrix matrix, float scale) =>
        matrix is { SkewX: 0, SkewY: 0 } && IsClose(Math.Abs(matrix.ScaleX), scale) && IsClose(Math.Abs(matrix.ScaleY), scale);

    private static bool IsClose(float a, float b) => Math.Abs(a - b) < 0.001f * b;

    private SKImage Picture(IPaintable subject, SKSizeI size, float scale, SKColor tint, bool grey)
    {
        var key = new Key(subject, size, tint.WithAlpha(255), grey);
        if (!pictures.TryGetValue(key, out var kept))
        {
            pictures[key] = kept = new Kept(Make(key, scale));
            Bytes += kept.Bytes;
            if (Bytes > Limit) MakeRoom();
        }
        kept.LastFrame = stage.FrameNumber;
        return kept.Picture;
    }

    private static SKImage Make(Key key, float scale)
    {
        var bitmap = new SKBitmap(key.Size.Width, key.Size.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul);
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear();
            using var paint = Colouring(key);
            if (paint is not null) canvas.SaveLayer(paint);
            canvas.Scale(scale);
            key.Subject.Draw(canvas, new SKRect(0, 0, key.Size.Width / scale, key.Size.Height / scale));
            canvas.RestoreToCount(1);
        }
        using var pixels = bitmap.PeekPixels();
        // Pixels that hide all below them are copied, not blended: three times as fast.
        using var final = pixels.WithAlphaType(pixels.ComputeIsOpaque() ? SKAlphaType.Opaque : SKAlphaType.Premul);
        return SKImage.FromPixels(final, (_, _) => bitmap.Dispose());
    }

    private static SKPaint? Colouring(Key key)
    {
        var tint = key.Tint == SKColors.White ? null : SKColorFilter.CreateBlendMode(key.Tint, SKBlendMode.Modulate);
        var grey = key.Grey ? PaintPass.GreyFilter : null;
        var filter = tint is not null && grey is not null ? SKColorFilter.CreateCompose(tint, grey) : tint ?? grey;
        return filter is null ? null : new SKPaint { ColorFilter = filter };
    }

    private void MakeRoom()
    {
        foreach (var (key, kept) in pictures.OrderBy(static entry => entry.Value.LastFrame).ToList())
        {
            if (Bytes <= Limit * 3 / 4 || kept.LastFrame >= stage.FrameNumber) return;
            pictures.Remove(key);
            Bytes -= kept.Bytes;
            kept.Picture.Dispose();
        }
    }

    private readonly record struct Key(IPaintable Subject, SKSizeI Size, SKColor Tint, bool Grey);

    private sealed class Kept(SKImage picture)
    {
        public SKImage Picture { get; } = picture;

        public long Bytes => (long)Picture.Width * Picture.Height * 4;

        /// <summary>When it was drawn last.</summary>
        public long LastFrame { get; set; } = long.MaxValue;
    }
}
