using Newtonsoft.Json;
using Quendrix.Model.Fixtures;
using Quendrix.Server.World;

namespace Quendrix.Server.Live.Engine;

/// <summary>All that happened in a match, in as few words as it takes to tell it again.</summary>
/// <param name="WasLevel">The last ball would have left the scores level, and was played again.</param>
public sealed record MatchLog(
    bool HomeWonToss, bool HomeBatsFirst, bool WasLevel, SideLog Home, SideLog Away, InningsLog First, InningsLog Second)
{
    [JsonIgnore]
    public bool IsHomeWon => HomeBatsFirst == First.Score.Runs > Second.Score.Runs;

    /// <summary>The last ball.</summary>
    [JsonIgnore]
    public MatchTimeLine End => new(2, Second.Deliveries[^1].Over, Second.Deliveries[^1].Ball);

    [JsonIgnore]
    public Score Score => HomeBatsFirst ? new Score(true, First.Score, Second.Score) : new Score(false, Second.Score, First.Score);

    public SideLog Batting(int inning) => HomeBatsFirst == (inning == 1) ? Home : Away;

    /// <summary>Those of a side who got hurt.</summary>
    public IEnumerable<Guid> GetInjured(SideLog side)
    {
        var battedFirst = side == Batting(1);
        return First.Injuries.Where(injury => injury.IsBatting == battedFirst)
            .Concat(Second.Injuries.Where(injury => injury.IsBatting != battedFirst)).Select(injury => side.Players[injury.Player]);
    }
}
