using System.Numerics;
using Quendrix.Engine;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Platform;
using Quendrix.Engine.Text;
using SkiaSharp;

namespace Quendrix.Harness;

/// <summary>A window that nobody sees: steps frames, uses the pointer and the keys as a person would, and saves pictures.</summary>
public class HeadlessWindow : IDisposable
{
    public HeadlessWindow(TimeProvider? time = null)
    {
        var assets = AssetFolder.BesideProgram;
        Folder = Directory.CreateTempSubdirectory("quendrix-").FullName;
        Stage = new Stage(new StageServices
        {
            Time = time ?? TimeProvider.System,
            Assets = assets,
            DataFolder = Folder,
            Preferences = new Preferences(Path.Combine(Folder, "preferences")),
            Desktop = new HeadlessDesktop(),
            Sound = new SilentSound(),
            Web = new NoWeb(),
            Fonts = new FontStore(assets),
            Sprites = new SpriteStore(assets),
        });
    }

    public Stage Stage { get; }

    public string Folder { get; }

    public void Frames(int count, float seconds = 1 / 60f)
    {
        for (var i = 0; i < count; i++) Stage.Frame(seconds);
    }

    public void Picture(string path)
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)Stage.PixelSize.X, (int)Stage.PixelSize.Y));
        Stage.Picture.Draw(surface.Canvas);
        using var data = surface.Snapshot().Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(path, data.ToArray());
    }

    public void Dispose() => Directory.Delete(Folder, recursive: true);
}
