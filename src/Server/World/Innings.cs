using Quendrix.Model.Fixtures;

namespace Quendrix.Server.World;

/// <summary>What one side scored, and how long it batted.</summary>
public record struct Innings(int Runs, int Wickets, int Balls)
{
    /// <summary>The last ball.</summary>
    public readonly MatchTimeLine GetEnd(bool isFirst)
    {
        var (over, ball) = Math.DivRem(Balls - 1, 6);
        return new MatchTimeLine(isFirst ? 1 : 2, over, ball + 1);
    }
}
