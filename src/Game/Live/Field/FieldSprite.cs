using System.Numerics;
using SkiaSharp;

namespace Quendrix.Game.Live.Field;

/// <summary>
/// Something that moves on the field. Places are counted in field units from the middle, y towards the keeper's end; angles are in
/// degrees, 0 to the right and 90 towards the keeper.
/// </summary>
public abstract class FieldSprite
{
    public virtual Vector2 Position { get; set; }

    public float Opacity { get; set; }

    /// <param name="middle">Where it stands on the canvas, which counts in UI units with y down.</param>
    /// <param name="unit">The length of a field unit.</param>
    public abstract void Draw(SKCanvas canvas, Vector2 middle, float unit);
}
