using System.Xml.Linq;
using Quendrix.Engine;
using SkiaSharp;

namespace Quendrix.Game.Club.Drawing;

/// <summary>The symbols in the folder "emblems" of the sprites. Each is one outline, which takes any colour.</summary>
internal static class Symbols
{
    /// <summary>The symbol's outline, as large as fits into the square.</summary>
    public static SKPath Load(string name, SKRect square)
    {
        var file = XDocument.Load(Stage.Current.Services.Assets.PathOf($"sprites/emblems/{name.Replace(' ', '_')}.svg"));
        var outline = SKPath.ParseSvgPathData(string.Concat(file.Descendants().Attributes("d").Select(static d => d.Value)));
        var size = outline.TightBounds;
        var scale = Math.Min(square.Width / size.Width, square.Height / size.Height);
        var (x, y) = (square.MidX - size.MidX * scale, square.MidY - size.MidY * scale);
        outline.Transform(SKMatrix.CreateScaleTranslation(scale, scale, x, y));
        return outline;
    }
}
