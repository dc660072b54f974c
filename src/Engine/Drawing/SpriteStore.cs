using System.Numerics;
using Quendrix.Engine.Platform;
using SkiaSharp;

namespace Quendrix.Engine.Drawing;

/// <summary>
/// Sprites by logical name, as in "icon_money" or "flags/in": SVG files of the assets. A missing or broken one is logged once and drawn as a
/// plain stand-in.
/// </summary>
public sealed class SpriteStore
{
    private readonly AssetFolder assets;
    private readonly Dictionary<string, Sprite> sprites = [];

    public SpriteStore(AssetFolder assets)
    {
        this.assets = assets;
        SvgWarmUp.Start();
    }

    public Sprite this[string name] => sprites.TryGetValue(name, out var sprite) ? sprite : sprites[name] = Load(name);

    public bool Has(string name) => sprites.ContainsKey(name) || assets.Has(FileOf(name));

    private static string FileOf(string name) => $"sprites/{name}.svg";

    private Sprite Load(string name)
    {
        try
        {
            SvgWarmUp.Finish();
            using var file = File.OpenRead(assets.PathOf(FileOf(name)));
            return VectorSprite.Load(file);
        }
        catch (Exception exception)
        {
            Log.Warning($"The sprite {name} can't be shown: {exception.Message}");
            return new PaintedSprite(new Vector2(64), DrawStandIn);
        }
    }

    private static void DrawStandIn(SKCanvas canvas)
    {
        canvas.DrawRoundRect(4, 4, 56, 56, 12, 12, Brush.Solid(0x409AA5A0));
        canvas.DrawRoundRect(6, 6, 52, 52, 10, 10, Brush.Line(0xFF9AA5A0, 4));
    }
}
