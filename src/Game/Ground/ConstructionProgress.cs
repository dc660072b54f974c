using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ground;

/// <summary>How far the builders are, and how long they still need.</summary>
internal sealed class ConstructionProgress : Column, IEachFrame
{
    private readonly GroundState ground;
    private readonly Meter bar = new(18);

    public ConstructionProgress(GroundState ground) : base(4)
    {
        this.ground = ground;
        Children = [BuildingCard.Line("crane", Localize("building_title"), new Clock(ground.End) { Style = Lettering.Title with { Color = Ink.Green } }), bar];
        EachFrame(0);
    }

    public void EachFrame(float seconds) => bar.Value = ground.Progress;
}
