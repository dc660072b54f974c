using Quendrix.Harness;
using SkiaSharp;

namespace Quendrix.Game.Tests.Live.Field;

/// <summary>Moments of something that moves, side by side in one picture.</summary>
internal sealed class Strip(HeadlessWindow window, SKRectI part, int columns) : IDisposable
{
    private const float Scale = 0.5f;

    private readonly SKBitmap screen = new((int)window.Stage.PixelSize.X, (int)window.Stage.PixelSize.Y);
    private readonly List<SKBitmap> moments = [];

    public void Add()
    {
        using (var canvas = new SKCanvas(screen)) window.Stage.Picture.Draw(canvas);
        using var seen = new SKBitmap();
        screen.ExtractSubset(seen, part);
        moments.Add(seen.Resize(new SKSizeI((int)(part.Width * Scale), (int)(part.Height * Scale)), new SKSamplingOptions(SKFilterMode.Linear)));
    }

    public void Save(string name)
    {
        var (width, height) = (moments[0].Width, moments[0].Height);
        using var sheet = new SKBitmap(width * columns, height * ((moments.Count + columns - 1) / columns));
        using (var canvas = new SKCanvas(sheet))
            for (var i = 0; i < moments.Count; i++)
                canvas.DrawBitmap(moments[i], i % columns * width, i / columns * height, SKSamplingOptions.Default);
        using var map = sheet.PeekPixels();
        using var png = map.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, zLibLevel: 1))!;
        Directory.CreateDirectory(Repository.Pictures);
        File.WriteAllBytes(Path.Combine(Repository.Pictures, $"{name}.png"), png.ToArray());
    }

    public void Dispose()
    {
        screen.Dispose();
        moments.ForEach(static moment => moment.Dispose());
    }
}
