using Quendrix.Model.Fixtures;
using static Quendrix.Server.Balance.Matches;

namespace Quendrix.Server.World;

/// <summary>Knows only how strong the two sides are, not who bats or bowls.</summary>
internal sealed class QuickMatch : IMatchEngine
{
    public Score Play(MatchSide home, MatchSide away, Random random)
    {
        var homeBatsFirst = Toss(home, away, random);
        var pitch = random.Between(1 - PitchEffect, 1 + PitchEffect);
        var advantage = Math.Clamp(GetStrength(home) / GetStrength(away), 0.5, 2);
        if (!homeBatsFirst) advantage = 1 / advantage;

        var first = Bat(advantage, pitch, target: int.MaxValue, random);
        var second = Bat(1 / advantage, pitch, target: first.Runs + 1, random);
        if (first.Runs == second.Runs) first.Runs++;
        return homeBatsFirst ? new Score(true, first, second) : new Score(false, second, first);
    }

    /// <returns>Whether the home side bats first.</returns>
    private static bool Toss(MatchSide home, MatchSide away, Random random)
    {
        var homeWins = random.Next(2) == 0;
        var winnerBats = (homeWins ? home : away).Squad.NewTactics.GetValueOrDefault(Balance.Tactics.Toss) switch
        {
            "Bat" => true,
            "Bowl" => false,
            _ => random.Next(2) == 0,
        };
        return homeWins == winnerBats;
    }

    private static double GetStrength(MatchSide side) =>
        side.Squad.LineUpPlayers.Sum(player => player.CA * (1 - TirednessEffect * (1 - player.Condition / 100))) *
        (1 + FormEffect * side.Form.Sum(result => result == MatchResult.Lose ? -1 : 1));

    private static Innings Bat(double advantage, double pitch, int target, Random random)
    {
        var pace = pitch * Math.Pow(advantage, StrengthOnRuns);
        var danger = Math.Pow(advantage, -StrengthOnWickets);
        var innings = new Innings();
        while (innings.Balls < Balls && innings.Wickets < Wickets && innings.Runs < target)
        {
            innings.Balls++;
            if (random.NextDouble() < danger * GetWicketChance(innings.Wickets)) innings.Wickets++;
            else innings.Runs += GetRuns(random.NextDouble() / pace);
        }
        return innings;
    }
}
