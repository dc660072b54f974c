using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;

namespace Quendrix.Game.Ui.Style;

/// <summary>A bar that shows a share.</summary>
public sealed class Meter : Panel
{
    private readonly Panel bar;

    public Meter(float height = 22)
    {
        Height = height;
        Radius = height / 2;
        Fill = Surface.Track;
        ClipsChildren = true;
        Add(bar = new Panel { Fill = Surface.Progress, Radius = height / 2, Place = Place.Fill with { AnchorMax = System.Numerics.Vector2.UnitY } });
    }

    /// <summary>From 0 to 1.</summary>
    public float Value
    {
        get => bar.AnchorMax.X;
        set => bar.AnchorMax = new(Math.Clamp(value, 0, 1), 1);
    }

    public Fill BarFill
    {
        get => bar.Fill;
        set => bar.Fill = value;
    }
}
