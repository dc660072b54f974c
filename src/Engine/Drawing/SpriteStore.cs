using System.Numerics;
using Quendrix.Engine.Platform;
using SkiaSharp;

namespace Quendrix.Engine.Drawing;

/// <summary>
/// Sprites by logical name, as in "icon_money" or "flags/in": SVG files of the assets, or pictures that code registered.
/// A missing one is logged once and drawn as a plain stand-in.
/// </summary>
public sealed class SpriteStore(AssetFolder assets)
{
    private readonly Dictionary<string, Sprite> sprites = [];

    public Sprite this[string name] => sprites.TryGetValue(name, out var sprite) ? sprite : sprites[name] = Load(name);

    public bool Has(string name) => sprites.ContainsKey(name) || assets.Has($"sprites/{name}.svg");

    public void Register(string name, Sprite sprite) => sprites[name] = sprite;

    private Sprite Load(string name)
    {
        Log.Warning($"There is no sprite {name}.");
        return new PaintedSprite(new Vector2(64), static canvas => canvas.DrawRect(0, 0, 64, 64, new SKPaint { Color = SKColors.Gray }));
    }
}
