using Newtonsoft.Json;
using Quendrix.Server.Live.Engine;

namespace Quendrix.Server.Live;

/// <summary>What a player has done, in one match or in several.</summary>
public sealed class PlayerFigures
{
    public int Runs { get; set; }
    public int BallsFaced { get; set; }
    public int Outs { get; set; }
    public int Wickets { get; set; }

    /// <summary>With wides and no-balls.</summary>
    public int Conceded { get; set; }
    public int BallsBowled { get; set; }
    public int Catches { get; set; }

    [JsonIgnore]
    public float StrikeRate => BallsFaced == 0 ? 0 : 100f * Runs / BallsFaced;

    [JsonIgnore]
    public float Economy => BallsBowled == 0 ? 0 : 6f * Conceded / BallsBowled;

    [JsonIgnore]
    public float BallsForWicket => Wickets == 0 ? 0 : (float)BallsBowled / Wickets;

    /// <summary>By player, for all who could have played.</summary>
    internal static Dictionary<Guid, PlayerFigures> Count(MatchLog log)
    {
        var players = log.Home.Players.Concat(log.Away.Players).ToDictionary(static player => player, static _ => new PlayerFigures());
        Count(log.First, log.Batting(1).Players, log.Batting(2).Players);
        Count(log.Second, log.Batting(2).Players, log.Batting(1).Players);
        return players;

        void Count(InningsLog innings, List<Guid> batting, List<Guid> bowling)
        {
            foreach (var ball in innings.Deliveries)
            {
                players[bowling[ball.Bowler]].Bowl(ball);
                if (ball.IsExtra) continue;
                players[batting[ball.Striker]].Bat(ball);
                if (ball.IsWicket) players[batting[ball.PlayerOut]].Outs++;
                if (ball.Outcome == Outcome.Caught) players[bowling[ball.Fielder]].Catches++;
            }
        }
    }

    internal void Add(PlayerFigures match)
    {
        Runs += match.Runs;
        BallsFaced += match.BallsFaced;
        Outs += match.Outs;
        Wickets += match.Wickets;
        Conceded += match.Conceded;
        BallsBowled += match.BallsBowled;
        Catches += match.Catches;
    }

    private void Bat(Delivery ball)
    {
        Runs += ball.Runs;
        BallsFaced++;
    }

    private void Bowl(Delivery ball)
    {
        Conceded += ball.Runs;
        if (!ball.IsExtra) BallsBowled++;
        if (ball.IsWicket && ball.Outcome != Outcome.RunOut) Wickets++;
    }
}
