using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ground.Visits;

/// <summary>Floats beside a friend's construction. A press gives a plan to it; after one it rests for some hours.</summary>
internal sealed class ConstructionPlanInteract : Element, IEachFrame
{
    private const float Period = 2;
    private const float Rise = 6;
    private const float Side = 104;
    private const float FromEdge = 20;

    /// <summary>The top bar, and as much again as it rises.</summary>
    private const float FromTop = 124;

    private static readonly Vector2 Offset = new(90, 160);

    private readonly Rays rays = new() { Place = Place.Center(190, 190), IsOn = true, DegreesPerSecond = 180 / Period };
    private readonly Button button = new() { Place = Place.Center(Side, Side), Look = ButtonWeight.Gold.Look with { Radius = 52 } };
    private readonly Badge time = new(36) { Place = Place.At(0.5f, 0, float.NaN, 36, 0, -56), Color = Surface.Deep };
    private readonly Meter progress = new(8) { Place = Place.Center(100, 8, 0, -62) };
    private float seconds;

    public ConstructionPlanInteract(Action use)
    {
        Active = false;
        button.Name = "use_plan";
        button.Add(new Image { Place = Place.Center(64, 64), SpriteName = "icon_construction_plan" });
        button.Clicked.Add(use);
        foreach (var part in new Element[] { rays, button, progress, time }) Add(part);
    }

    /// <summary>It floats on the side that the building's label leaves free.</summary>
    /// <param name="building">From the lower left corner.</param>
    /// <param name="coolDown">How long the ground takes no more help; not above zero when it does.</param>
    public void Show(Vector2 building, bool isLabelRight, TimeSpan coolDown, TimeSpan wholeCoolDown)
    {
        var middle = building + Offset with { X = isLabelRight ? -Offset.X : Offset.X };
        var highest = ((Element)Parent!).ActualSize.Y - FromTop - Side;
        Place = Place.BottomLeft(Math.Max(middle.X - Side / 2, FromEdge), Math.Min(middle.Y - Side / 2, highest), Side, Side);
        var isCooling = coolDown > TimeSpan.Zero;
        button.Interactable = rays.Active = !isCooling;
        time.Active = progress.Active = isCooling;
        if (isCooling) (time.Text, progress.Value) = (CountDown.Describe(coolDown), 1 - (float)(coolDown / wholeCoolDown));
    }

    public void EachFrame(float seconds)
    {
        this.seconds = (this.seconds + seconds) % Period;
        button.Position = new Vector2(0, button.Interactable ? Rise * MathF.Sin(MathF.Tau * this.seconds / Period) : 0);
    }
}
