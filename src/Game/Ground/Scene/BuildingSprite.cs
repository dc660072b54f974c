using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Model.Ground;
using SkiaSharp;

namespace Quendrix.Game.Ground.Scene;

/// <summary>The picture of a building at one level.</summary>
internal sealed class BuildingSprite(FacilityType facility, int level, SKColor clubColour) : Sprite
{
    public override Vector2 NaturalSize => new(540, 270);

    public static BuildingSprite Of(FacilityType facility, int level, SKColor clubColour) => new(facility, level, clubColour);

    public override void Draw(SKCanvas canvas, SKRect target)
    {
        using var paint = new SKPaint { Color = clubColour, IsAntialias = true };
        var height = target.Height * (0.2f + 0.05f * level);
        canvas.DrawRect(target.MidX - target.Height / 3, target.MidY - height / 2, target.Height / 1.5f, height, paint);
        _ = facility;
    }
}
