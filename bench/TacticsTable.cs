using Quendrix.Model.Squad;
using Quendrix.Server.Balance;
using Quendrix.Server.Live.Engine;

namespace Quendrix.Bench;

/// <summary>
/// How many matches each tactic wins against the usual ones: for a side that is as good as its opponent, a better one, a worse one, and
/// some with strengths of their own.
/// </summary>
internal static class TacticsTable
{
    private const int Matches = 3000, Squads = 40;
    private const float Much = 1.3f;

    private static readonly string[] all = ["Batting", "Dexterity", "DecisionMaking", "Anticipation", "BattingCreativity",
        "Catching", "Diving", "Throwing", "Bowling", "BowlCreativity", "Strength", "Speed", "Stamina", "Reaction", "Communication"];

    private static readonly (string Name, float Factor, string[] Skills)[] sides =
    [
        ("equal", 1, []), ("better", 1.08f, all), ("worse", 0.92f, all), ("strong", Much, ["Strength"]), ("skilful", Much, ["Dexterity"]),
        ("cunning", Much, ["BowlCreativity"]), ("quick", Much, ["Speed", "Diving"]),
    ];

    private static readonly List<SquadData> others = [.. Enumerable.Range(Squads, Squads).Select(Scores.Make)];

    public static int Run()
    {
        Console.WriteLine($"{"",-40}{string.Concat(sides.Select(static side => $"{side.Name,9}"))}");
        foreach (var (name, tactic) in new[] { ("batting", Tactics.Batting), ("bowling", Tactics.Bowling), ("fielding", Tactics.Fielding) })
        {
            foreach (var option in Tactics.All.Find(known => known.id == tactic)!.Choice.Keys)
                Print($"{name}, {option}", squad => squad.NewTactics[tactic] = option);
        }
        for (byte plan = 0; plan < 4; plan++)
        {
            var id = new Guid(plan, 0, 0, new byte[8]);
            Print($"field plan {plan}", squad =>
            {
                squad.ID = id;
                SquadBuilder.LineUpAnew(squad, DateTime.UnixEpoch);
            });
        }
        foreach (var (batting, bowling) in new[]
        {
            ("Very Offensive", "Very Defensive"), ("Very Offensive", "Very Offensive"), ("Very Defensive", "Very Defensive"),
        })
            Print($"{batting} bats, {bowling} bowls", squad => (squad.NewTactics[Tactics.Batting], squad.NewTactics[Tactics.Bowling]) = (batting, bowling));
        return 0;
    }

    private static void Print(string what, Action<SquadData> choose) =>
        Console.WriteLine($"{what,-40}{string.Concat(sides.AsParallel().AsOrdered().Select(side => $"{CountWins(side.Factor, side.Skills, choose),9:P1}"))}");

    private static double CountWins(float factor, string[] skills, Action<SquadData> choose)
    {
        var own = Enumerable.Range(0, Squads).Select(Scores.Make).ToList();
        foreach (var squad in own)
        {
            foreach (var player in squad.Players)
                foreach (var skill in skills) player.Attributes[skill] *= factor;
            choose(squad);
        }
        return Enumerable.Range(0, Matches).Count(seed =>
            MatchEngine.Play(Scores.Bring(own[seed % Squads]), Scores.Bring(others[(seed + seed / Squads) % Squads]), seed).IsHomeWon) / (double)Matches;
    }
}
