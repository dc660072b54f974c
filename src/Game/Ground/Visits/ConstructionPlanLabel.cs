using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ground.Visits;

/// <summary>How many construction plans the manager has, of those that a day brings.</summary>
internal sealed class ConstructionPlanLabel : Element
{
    private const float Slide = 100;

    private readonly Pill pill = new("icon_construction_plan", Localize("construction_plan")) { Fill = Surface.Deep, Place = Place.Fill };

    public ConstructionPlanLabel()
    {
        (Place, Active) = (Place.BottomLeft(32, 140, 380, 50), false);
        Add(pill);
    }

    public void Set(int total, int max) => pill.Value = $"{total}/{max}";

    protected override void OnShown()
    {
        base.OnShown();
        Animate(0.5f, progress => (pill.Position, pill.Opacity) = (new Vector2(-Slide * (1 - progress), 0), progress),
            EaseType.easeInOutSine, property: nameof(Slide));
    }
}
