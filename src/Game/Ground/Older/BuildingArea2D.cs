using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ground.Scene;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Ground;

namespace Quendrix.Game.Ground.Older;

/// <summary>A building on the flat ground. A new level fades in over the old one.</summary>
internal sealed class BuildingArea2D : Button
{
    private const float FadeSeconds = 0.6f;

    private readonly BuildingImage current = new() { Place = Place.Inside(new Insets(8, 8, 8, 40)) };
    private readonly BuildingImage next = new() { Place = Place.Inside(new Insets(8, 8, 8, 40)), Opacity = 0 };
    private readonly BuildingCaption caption = new();
    private int level = -1;

    /// <param name="place">From the middle of the picture.</param>
    public BuildingArea2D(FacilityType facility, Vector2 place, Action<BuildingArea2D> click)
    {
        (Facility, Offset, Name) = (facility, place, $"{facility}");
        Place = Place.Center(210, 170, place.X, place.Y);
        Look = new PanelLook { Fill = Surface.Glass, Radius = 20 };
        foreach (var part in new Element[] { current, next, caption }) Add(part);
        Clicked.Add(() => click(this));
    }

    public FacilityType Facility { get; }

    public Vector2 Offset { get; }

    public void UpdateLV(GroundState ground)
    {
        var (last, now) = (level, ground.LevelOf(Facility));
        level = now;
        if (last != now) next.Show(Facility, now, ground.Colour);
        if (last >= 0 && last != now) PlayAnimUpgrade(ground);
        else current.Show(Facility, now, ground.Colour);
        UpdateTime(ground);
    }

    public void UpdateTime(GroundState ground) => caption.Show(Facility, ground);

    private void PlayAnimUpgrade(GroundState ground) => Animate(FadeSeconds, progress =>
    {
        next.Opacity = Math.Min(1, progress * 1.25f);
        current.Opacity = Math.Min(1, (1 - progress) * 2.5f);
    }, end: () =>
    {
        current.Show(Facility, level, ground.Colour);
        (current.Opacity, next.Opacity) = (1, 0);
    }, property: nameof(PlayAnimUpgrade));
}
