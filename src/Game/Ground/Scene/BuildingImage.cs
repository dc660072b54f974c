using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Ground;
using SkiaSharp;

namespace Quendrix.Game.Ground.Scene;

/// <summary>One building at one level: icon, flat picture, preview of the next level. It comes a moment later than the rest.</summary>
public sealed class BuildingImage : Image
{
    private readonly Loading loading = new() { Place = Place.Fill, Active = false };
    private int request;

    public BuildingImage() => Add(loading);

    public void Show(FacilityType facility, int level, SKColor clubColour) =>
        Take(() => Photograph.OfBuilding(facility, level, clubColour));

    /// <summary>The whole ground with all its buildings.</summary>
    public void ShowGround(IReadOnlyDictionary<FacilityType, int> levels, SKColor clubColour) =>
        Take(() => Photograph.OfGround(levels, clubColour));

    private void Take(Func<Sprite> picture)
    {
        var number = ++request;
        loading.Active = Sprite is null;
        WorkOut(picture, sprite =>
        {
            if (number != request) return;
            Sprite = sprite;
            loading.Active = false;
        });
    }
}
