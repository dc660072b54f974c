using Quendrix.Engine;
using Quendrix.Engine.Drawing;
using SkiaSharp;

namespace Quendrix.Game.Debug;

/// <summary>Where the pictures go that tools take.</summary>
internal static class PictureFolder
{
    public static string Path => System.IO.Path.Combine(Stage.Current.Services.DataFolder, "Pictures");

    public static void Save(Sprite picture, string file)
    {
        var size = picture.NaturalSize;
        using var surface = SKSurface.Create(new SKImageInfo((int)size.X, (int)size.Y));
        picture.Draw(surface.Canvas, SKRect.Create(size.X, size.Y));
        using var image = surface.Snapshot();
        Save(image, file);
    }

    public static void Save(SKImage image, string file)
    {
        Directory.CreateDirectory(System.IO.Path.GetDirectoryName(file)!);
        using var png = image.Encode();
        using var output = File.Create(file);
        png.SaveTo(output);
    }
}
