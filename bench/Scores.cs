using System.Diagnostics;
using Quendrix.Bench.Seasons;
using Quendrix.Model.Squad;
using Quendrix.Server.Live.Engine;
using Quendrix.Server.World;

namespace Quendrix.Bench;

/// <summary>Plays ten thousand matches between sides of equal strength and prints what became of them.</summary>
internal static class Scores
{
    private const int Count = 10_000;
    private const int Sides = 100;

    public static int Run()
    {
        var sides = Enumerable.Range(0, Sides).Select(Make).ToArray();
        Play(sides, 500);
        var time = Stopwatch.StartNew();
        var matches = Play(sides, Count);
        Print("time of a match", $"{time.Elapsed.TotalMilliseconds / Count:0.00} ms");

        var innings = matches.ConvertAll(static match => match.First);
        var scores = innings.ConvertAll(static one => one.Score);
        var balls = innings.SelectMany(static one => one.Deliveries).ToList();
        Print("runs, first innings", $"{scores.Average(static score => score.Runs):0}");
        Print("wickets, first innings", $"{scores.Average(static score => score.Wickets):0.0}");
        Print("200 runs or more", $"{Share(scores, static score => score.Runs >= 200):P0}");
        Print("won by the side that bats second", $"{Share(matches, static match => match.IsHomeWon != match.HomeBatsFirst):P0}");
        Print("level after the last ball", $"{Share(matches, static match => match.WasLevel):P1}");
        Print("runs in fours and sixes", $"{balls.Where(IsBoundary).Sum(static ball => ball.Runs) / (double)balls.Sum(static ball => ball.Runs):P0}");
        foreach (var (name, first, last) in new[] { ("overs 1 to 6", 0, 5), ("overs 7 to 15", 6, 14), ("overs 16 to 20", 15, 19) })
            PrintPhase(name, balls.FindAll(ball => ball.Over >= first && ball.Over <= last));

        foreach (var runs in new[] { 0, 1, 2, 4, 6 })
            Print($"balls for {runs}", $"{Share(balls.FindAll(static ball => !ball.IsExtra), ball => ball.Runs == runs):P0}");
        Print("decided in the last two overs", $"{Share(matches, CloseFinish.Had):P0}");
        PrintBatters(innings);
        PrintBowlers(innings);
        var wickets = balls.FindAll(static ball => ball.IsWicket);
        foreach (var kind in wickets.CountBy(static ball => ball.Outcome).OrderByDescending(static kind => kind.Value))
            Print($"{kind.Key}", $"{(double)kind.Value / wickets.Count:P0}");
        return 0;
    }

    /// <summary>How the sides that bat first fare against equals.</summary>
    public static List<Innings> PlayFirstInnings() =>
        Play([.. Enumerable.Range(0, Sides).Select(Make)], Count).ConvertAll(static match => match.First.Score);

    private static List<MatchLog> Play(SquadData[] sides, int count) =>
    [
        .. Enumerable.Range(0, count)
            .Select(seed => MatchEngine.Play(Bring(sides[seed % Sides]), Bring(sides[(seed + 1 + seed / Sides % (Sides - 1)) % Sides]), seed)),
    ];

    /// <summary>Runs for each time that somebody got out, by his place in the order.</summary>
    private static void PrintBatters(List<InningsLog> innings)
    {
        var balls = innings.SelectMany(static one => one.Deliveries).Where(static ball => !ball.IsExtra).ToList();
        var (runs, outs) = (balls.ToLookup(static ball => ball.Striker), balls.Where(static ball => ball.IsWicket).CountBy(static ball => ball.PlayerOut)
            .ToDictionary());
        Print("batters 1 to 11 average",
            string.Join(", ", Enumerable.Range(0, 11).Select(place => $"{(double)runs[place].Sum(static ball => ball.Runs) / outs[place]:0}")));
    }

    private static void PrintBowlers(List<InningsLog> innings)
    {
        var overs = innings.SelectMany(static one => one.Deliveries.GroupBy(static ball => ball.Over))
            .Where(static over => over.Count(static ball => !ball.IsExtra) == 6).ToList();
        Print("maidens in a match", $"{2.0 * overs.Count(static over => over.Sum(static ball => ball.Runs) == 0) / innings.Count:0.00}");
        Print("extras in an innings", $"{innings.Average(static one => one.Deliveries.Where(static ball => ball.IsExtra).Sum(static ball => ball.Runs)):0.0}");
        var hauls = innings.SelectMany(static one => one.Deliveries.Where(static ball => ball.IsWicket && ball.Outcome != Outcome.RunOut)
            .CountBy(static ball => ball.Bowler));
        Print("five wickets or more, in 100 matches", $"{200.0 * hauls.Count(static bowler => bowler.Value >= 5) / innings.Count:0.0}");
        Print("bowlers in an innings", $"{innings.Average(static one => one.Deliveries.Select(static ball => ball.Bowler).Distinct().Count()):0.0}");
    }

    private static void PrintPhase(string name, List<Delivery> balls)
    {
        var faced = balls.Count(static ball => !ball.IsExtra);
        Print($"{name}: runs an over, balls for a wicket",
            $"{6.0 * balls.Sum(static ball => ball.Runs) / faced:0.0}, {(double)faced / balls.Count(static ball => ball.IsWicket):0}");
    }

    public static MatchSide Bring(SquadData squad) => new(squad, new Dictionary<string, int>());

    public static SquadData Make(int seed)
    {
        var players = new PlayerMaker(new Random(seed)).MakeSquad(Homeland.All[0], leagueLevel: 1, best: 60, count: 20);
        var squad = SquadBuilder.Build(players, DateTime.UnixEpoch);
        squad.NewTactics = Server.Balance.Tactics.Usual;
        return squad;
    }

    private static bool IsBoundary(Delivery ball) => ball.Outcome is Outcome.Four or Outcome.Six;

    private static double Share<T>(List<T> all, Func<T, bool> some) => (double)all.Count(some) / all.Count;

    private static void Print(string what, string value) => Console.WriteLine($"{what,-52}{value}");
}
