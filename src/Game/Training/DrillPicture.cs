using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Training;
using SkiaSharp;

namespace Quendrix.Game.Training;

/// <summary>A drill's sign, on the colour of what it is for.</summary>
public sealed class DrillPicture : Panel
{
    private readonly Image image;

    public DrillPicture(float size, Drill? drill = null)
    {
        Size = new(size);
        Radius = size / 4.5f;
        CatchesPointer = false;
        Add(image = new Image { Place = Place.Center(size * 0.7f, size * 0.7f), CatchesPointer = false });
        if (drill is not null) Drill = drill;
    }

    public Drill Drill
    {
        set
        {
            Fill = ColorOf(value.Type);
            image.SpriteName = $"drill_{value.Name.Replace(' ', '_').Replace('-', '_')}".ToLowerInvariant();
        }
    }

    public static SKColor ColorOf(DrillType type) => type switch
    {
        DrillType.Batting => ColorPalette.Header.BT.BG,
        DrillType.Fielding => ColorPalette.Header.BL.BG,
        _ => ColorPalette.speciality[0],
    };
}
