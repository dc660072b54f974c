using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ground.Scene;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Ground;

namespace Quendrix.Game.Ground.Older;

/// <summary>A building as a button of the first ground: its picture, its level, and how long the builders still need.</summary>
internal sealed class BuildingButtonNode : Toggle
{
    private readonly BuildingImage building = new() { Place = Place.Inside(new Insets(8, 8, 8, 44)) };
    private readonly BuildingCaption caption = new();

    public BuildingButtonNode(FacilityType facility, Vector2 place)
    {
        (Facility, Offset, Name) = (facility, place, $"{facility}");
        Place = Place.Center(200, 170, place.X, place.Y);
        OffFace = new Panel { Place = Place.Fill, Fill = Surface.Deep, Radius = 20 };
        OnFace = new Panel { Place = Place.Fill, Fill = Surface.Green, Radius = 20 };
        Add(building);
        Add(caption);
    }

    public FacilityType Facility { get; }

    public Vector2 Offset { get; }

    /// <summary>A building that the game doesn't have is closed.</summary>
    public bool IsClosed
    {
        init
        {
            if (!value) return;
            (Interactable, building.Active, caption.Active) = (false, false, false);
            Add(new Image { Place = Place.Center(64, 64), SpriteName = "lock", Tint = Ink.White });
        }
    }

    public void SetButtonNode(GroundState ground)
    {
        if (Interactable) building.Show(Facility, ground.LevelOf(Facility), ground.Colour);
        UpdateTime(ground);
    }

    public void UpdateTime(GroundState ground)
    {
        if (Interactable) caption.Show(Facility, ground);
    }
}
