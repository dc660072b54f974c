using Quendrix.Engine.Drawing;
using SkiaSharp;

namespace Quendrix.Engine.Text;

internal sealed partial class TextLayout
{
    private IReadOnlyList<ColoredBlob>? blobs;

    /// <param name="fill">For all letters that have no colour of their own.</param>
    public void Draw(SKCanvas canvas, Fill fill, float opacity = 1)
    {
        blobs ??= MakeBlobs();
        foreach (var blob in blobs)
        {
            if (blob.Color is null && fill.IsGradient) DrawGradient(canvas, blob.Glyphs, fill, opacity);
            else canvas.DrawText(blob.Glyphs, 0, 0, Brush.Solid(Faded(blob.Color ?? fill.From, opacity)));
        }
        DrawPictures(canvas, opacity);
    }

    public void Dispose()
    {
        foreach (var blob in blobs ?? []) blob.Glyphs.Dispose();
        blobs = null;
    }

    private static SKColor Faded(SKColor color, float opacity) => color.WithAlpha((byte)MathF.Round(color.Alpha * opacity));

    private IReadOnlyList<ColoredBlob> MakeBlobs()
    {
        using var writer = new BlobWriter();
        foreach (var line in lines)
        {
            var baseLine = line.Top + line.BaseLine;
            for (var i = line.First; i < line.End; i++) writer.Add(text.Clusters[i], line.Left + line.PlaceOf(i), baseLine);
            if (line.Sign is { } sign) writer.Add(sign, line.Left + line.SignPlace, baseLine);
        }
        return writer.Finish();
    }

    private void DrawGradient(SKCanvas canvas, SKTextBlob glyphs, Fill fill, float opacity)
    {
        using var gradient = fill.Gradient(LetterBox());
        using var paint = new SKPaint { Shader = gradient, Color = Faded(SKColors.Black, opacity), IsAntialias = true };
        canvas.DrawText(glyphs, 0, 0, paint);
    }

    /// <summary>From the top of the first line's capitals to the last base line: most letters reach over all of that.</summary>
    private SKRect LetterBox()
    {
        var (left, last) = (lines.Min(static line => line.Left), lines[^1]);
        return new SKRect(left, BaseLine - text.RunAt(0).CapHeight, left + Size.X, last.Top + last.BaseLine);
    }

    private void DrawPictures(SKCanvas canvas, float opacity)
    {
        if (!text.HasPictures) return;
        foreach (var line in lines)
            for (var i = line.First; i < line.End; i++)
            {
                if (text.Clusters[i].Run is not { Picture: { } picture } run) continue;
                var box = run.PictureBox(line.Left + line.PlaceOf(i), line.Top + line.BaseLine);
                var tint = Faded(SKColors.White.WithAlpha(run.Source.Color?.Alpha ?? 255), opacity);
                Stage.Current.Picture.Kept.Draw(canvas, picture, box, tint);
            }
    }
}
