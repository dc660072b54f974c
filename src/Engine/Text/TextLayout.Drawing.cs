using Quendrix.Engine.Drawing;
using SkiaSharp;

namespace Quendrix.Engine.Text;

internal sealed partial class TextLayout
{
    private static readonly SKPaint Paint = new() { IsAntialias = true };

    private IReadOnlyList<ColoredBlob>? blobs;

    /// <param name="color">For all letters that have no colour of their own.</param>
    /// <param name="fill">Runs over those letters in place of the colour.</param>
    public void Draw(SKCanvas canvas, SKColor color, Fill? fill = null)
    {
        using var shader = fill is { } run ? ShaderOf(run) : null;
        foreach (var blob in blobs ??= MakeBlobs())
        {
            (Paint.Color, Paint.Shader) = (blob.Color ?? color, blob.Color is null ? shader : null);
            canvas.DrawText(blob.Glyphs, 0, 0, Paint);
        }
        Paint.Shader = null;
        DrawPictures(canvas);
    }

    public void Dispose()
    {
        foreach (var blob in blobs ?? []) blob.Glyphs.Dispose();
        blobs = null;
    }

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

    private void DrawPictures(SKCanvas canvas)
    {
        foreach (var line in lines)
            for (var i = line.First; i < line.End; i++)
                if (text.Clusters[i].Run is { Picture: { } picture, Source.Color: not { Alpha: 0 } } run)
                    picture.Draw(canvas, run.PictureBox(line.Left + line.PlaceOf(i), line.Top + line.BaseLine));
    }

    /// <summary>Runs down from the top of the first line's capitals to the last base line.</summary>
    private SKShader ShaderOf(Fill fill)
    {
        var (first, last) = (lines[0], lines[^1]);
        var top = new SKPoint(0, first.Top + first.BaseLine - text.RunAt(first.First).CapHeight);
        var bottom = new SKPoint(0, last.Top + last.BaseLine);
        return SKShader.CreateLinearGradient(top, bottom, [fill.From, fill.To], SKShaderTileMode.Clamp);
    }
}
