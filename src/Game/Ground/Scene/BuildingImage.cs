using Quendrix.Engine.Drawing;
using Quendrix.Model.Ground;
using SkiaSharp;

namespace Quendrix.Game.Ground.Scene;

/// <summary>One building at one level: icon, flat picture, preview of the next level.</summary>
public sealed class BuildingImage : Image
{
    public void Show(FacilityType facility, int level, SKColor clubColour) => Sprite = BuildingSprite.Of(facility, level, clubColour);
}
