using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;

namespace Quendrix.Game.Alliance.Playoffs;

/// <summary>Says when a match begins, and counts the last minutes.</summary>
internal sealed class StartLabel : Label, IEachFrame
{
    private readonly DateTime start;

    public StartLabel(DateTime start)
    {
        this.start = start;
        EachFrame(0);
    }

    public void EachFrame(float seconds) => Text = AllianceLeagueTexts.When(start);
}
