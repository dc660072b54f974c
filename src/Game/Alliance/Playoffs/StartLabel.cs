using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;

namespace Quendrix.Game.Alliance.Playoffs;

/// <summary>Says how long it is until a match begins.</summary>
internal sealed class StartLabel : Label, IEachFrame
{
    private readonly DateTime start;

    public StartLabel(DateTime start)
    {
        this.start = start;
        EachFrame(0);
    }

    public void EachFrame(float seconds)
    {
        var left = start - DataManager.Instance.ServerTime;
        Text = Localize("al_begins_in", TimeFormat.ToShowShortTime(left > TimeSpan.Zero ? left : TimeSpan.Zero));
    }
}
