using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Ground;

namespace Quendrix.Game.Ground.Older;

/// <summary>Below a building on a flat ground: its name and level, or how long the builders still need.</summary>
internal sealed class BuildingCaption : Label
{
    private const float CaptionHeight = 40;

    public BuildingCaption() =>
        (Place, Style, TextAlign) = (Place.Bottom(CaptionHeight), Lettering.Small with { Color = Ink.White }, Align.Center);

    public void Show(FacilityType facility, GroundState ground)
    {
        var level = ground.LevelOf(facility);
        Text = ground.Construction == facility
            ? CountDown.Write(ground.Left)
            : $"{Localize($"{facility}")} {(level >= HomeGroundHelper.GetMaxLevel(facility) ? Localize("max") : level)}";
    }
}
