using System.Diagnostics;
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

        var wickets = balls.FindAll(static ball => ball.IsWicket);
        foreach (var kind in wickets.CountBy(static ball => ball.Outcome).OrderByDescending(static kind => kind.Value))
            Print($"{kind.Key}", $"{(double)kind.Value / wickets.Count:P0}");
        return 0;
    }

    private static List<MatchLog> Play(SquadData[] sides, int count) =>
    [
        .. Enumerable.Range(0, count).Select(seed => MatchEngine.Play(Bring(sides[seed % Sides]), Bring(sides[(seed + 1 + seed / Sides % (Sides - 1)) % Sides]), seed)),
    ];

    private static void PrintPhase(string name, List<Delivery> balls)
    {
        var faced = balls.Count(static ball => !ball.IsExtra);
        Print($"{name}: runs an over, balls for a wicket",
            $"{6.0 * balls.Sum(static ball => ball.Runs) / faced:0.0}, {(double)faced / balls.Count(static ball => ball.IsWicket):0}");
    }

    private static MatchSide Bring(SquadData squad) => new(squad, new Dictionary<string, int>());

    private static SquadData Make(int seed)
    {
        var players = new PlayerMaker(new Random(seed)).MakeSquad(Nation.All[0], leagueLevel: 1, best: 60, count: 20);
        return SquadBuilder.Build(players, DateTime.UnixEpoch);
    }

    private static bool IsBoundary(Delivery ball) => ball.Outcome is Outcome.Four or Outcome.Six;

    private static double Share<T>(List<T> all, Func<T, bool> some) => (double)all.Count(some) / all.Count;

    private static void Print(string what, string value) => Console.WriteLine($"{what,-52}{value}");
}
