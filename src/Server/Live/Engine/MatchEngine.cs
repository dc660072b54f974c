using Quendrix.Model.Squad;
using Quendrix.Server.World;

namespace Quendrix.Server.Live.Engine;

/// <summary>Plays matches of twenty overs. The same sides and the same seed always play the same match.</summary>
internal static class MatchEngine
{
    public static MatchLog Play(MatchSide home, MatchSide away, int seed)
    {
        var random = new Random(seed);
        var average = home.Squad.LineUpPlayers.Concat(away.Squad.LineUpPlayers).Average(static player => player.CA) / Cricketer.Skills;
        var (host, guest) = (new TeamSheet(home, average), new TeamSheet(away, average));
        var (homeWonToss, homeBatsFirst) = Toss(home.Squad, away.Squad, random);
        var (first, second) = homeBatsFirst ? (host, guest) : (guest, host);

        var opening = new InningsPlay(first, second, target: null, random);
        var start = opening.Play();
        var chase = new InningsPlay(second, first, target: start.Score.Runs + 1, random);
        var end = chase.Play();
        return new MatchLog(homeWonToss, homeBatsFirst, chase.WasLevel, host.ToLog(), guest.ToLog(), start, end);
    }

    /// <summary>The captain who wins and doesn't mind takes what the other one wanted.</summary>
    private static (bool HomeWins, bool HomeBats) Toss(SquadData home, SquadData away, Random random)
    {
        var homeWins = random.Next(2) == 0;
        var (winner, loser) = homeWins ? (home, away) : (away, home);
        var winnerBats = (GetWish(winner) ?? GetWish(loser) ?? random.Pick(["Bat", "Bowl"])) == "Bat";
        return (homeWins, homeWins == winnerBats);

        static string? GetWish(SquadData squad) =>
            squad.NewTactics.GetValueOrDefault(Balance.Tactics.Toss) is "Bat" or "Bowl" ? squad.NewTactics[Balance.Tactics.Toss] : null;
    }
}
