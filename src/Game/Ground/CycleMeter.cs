using Quendrix.Engine.Nodes;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ground;

/// <summary>How far a building is with the packs that it makes.</summary>
internal sealed class CycleMeter : ProgressBar, IEachFrame
{
    private const float Thickness = 14;

    private readonly DateTime end;
    private readonly TimeSpan cycle;

    public CycleMeter(DateTime end, TimeSpan cycle)
    {
        (this.end, this.cycle) = (end, cycle);
        (Height, Radius, Fill, BarFill) = (Thickness, Thickness / 2, Surface.Track, Surface.Progress);
        EachFrame(0);
    }

    public void EachFrame(float seconds) =>
        Value = cycle > TimeSpan.Zero ? 1 - (float)Math.Clamp((end - DataManager.Instance.ServerTime) / cycle, 0, 1) : 0;
}
