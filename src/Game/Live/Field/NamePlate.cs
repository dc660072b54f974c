/*
 * Hangs a name under a player by reading his position at each draw, while the opacity stays the
 * plate's own.
 */
using System.Numerics;
using Quendrix.Engine;
using SkiaSharp;

namespace Quendrix.Game.Live.Field;

/// <summary>Tells who somebody is, and stays with him.</summary>
public sealed class NamePlate(string name, PlayerSprite player) : FieldSprite
{
    private const float Below = 1.25f * PlayerSprite.Radius;

    private readonly NamePicture picture = new(name);

    public override Vector2 Position => player.Position;

    public override void Draw(SKCanvas canvas, Vector2 middle, float unit)
    {
        var (width, height) = (picture.Size.X, picture.Size.Y);
        // Canvas y grows downwards; the gap scales with the field, the plate's size doesn't.
        var rect = SKRect.Create(middle.X - width / 2, middle.Y + Below * unit, width, height);
        Stage.Current.Picture.Kept.DrawGliding(canvas, picture, rect, Opacity);
    }
}
