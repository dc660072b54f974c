using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Nodes;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Ground;

namespace Quendrix.Game.Ground;

/// <summary>How far the builders are, and how long they still need. What a video saves runs off before the player's eyes.</summary>
internal sealed class ConstructionProgress : Column, IEachFrame
{
    private const float SpeedupSeconds = 0.3f;

    private readonly GroundState ground;
    private readonly Clock clock;
    private readonly Meter bar = new(18);

    /// <param name="last">What was shown until now.</param>
    public ConstructionProgress(GroundState ground, ConstructionProgress? last = null) : base(4)
    {
        this.ground = ground;
        var isShortened = last?.Facility == Facility && last.clock.End > ground.End;
        clock = new Clock(isShortened ? last!.clock.End : ground.End) { Style = Lettering.Title with { Color = Ink.Green } };
        Children = [BuildingCard.Line("crane", Localize("building_title"), clock), bar];
        EachFrame(0);
    }

    private FacilityType Facility => ground.Construction;

    public void EachFrame(float seconds) => bar.Value = (ground with { End = clock.End }).Progress;

    protected override void OnShown()
    {
        base.OnShown();
        var (from, saved) = (clock.End, clock.End - ground.End);
        if (saved > TimeSpan.Zero) Animate(SpeedupSeconds, progress => clock.End = from - saved * progress, EaseType.easeInOutSine);
    }
}
