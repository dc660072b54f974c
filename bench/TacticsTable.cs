using Quendrix.Model.Squad;
using Quendrix.Server.Balance;
using Quendrix.Server.Live.Engine;

namespace Quendrix.Bench;

/// <summary>How many matches each tactic wins against the usual ones: for a side that is as good as its opponent, a better one and a worse one.</summary>
internal static class TacticsTable
{
    private const int Matches = 3000;

    private static readonly (string Name, float Strength)[] Sides = [("equal", 1), ("better", 1.08f), ("worse", 0.92f)];

    public static int Run()
    {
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
        Print("very offensive batting, very defensive bowling", static squad =>
            (squad.NewTactics[Tactics.Batting], squad.NewTactics[Tactics.Bowling]) = ("Very Offensive", "Very Defensive"));
        Print("very offensive everywhere", static squad =>
            (squad.NewTactics[Tactics.Batting], squad.NewTactics[Tactics.Bowling]) = ("Very Offensive", "Very Offensive"));
        return 0;
    }

    private static void Print(string what, Action<SquadData> choose) =>
        Console.WriteLine($"{what,-52}{string.Join(", ", Sides.Select(side => $"{side.Name} {CountWins(side.Strength, choose):P0}"))}");

    private static double CountWins(float strength, Action<SquadData> choose)
    {
        var wins = 0;
        for (var seed = 0; seed < Matches; seed++)
        {
            var (own, other) = (Scores.Make(seed % 40), Scores.Make((seed + 1 + seed / 40) % 40 + 40));
            foreach (var player in own.Players)
                foreach (var skill in player.Attributes.Keys.ToList()) player.Attributes[skill] *= strength;
            choose(own);
            if (MatchEngine.Play(Scores.Bring(own), Scores.Bring(other), seed).IsHomeWon) wins++;
        }
        return (double)wins / Matches;
    }
}
