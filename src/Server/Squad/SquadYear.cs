using Quendrix.Model.Account;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Squad;

/// <summary>What a new season does to a squad: everybody is a year older, and the oldest retire.</summary>
internal static class SquadYear
{
    /// <summary>Youngsters come once the squad would be too small.</summary>
    public static void Turn(Work work, SquadData squad, ClubData club)
    {
        var ability = Balance.Squads.Quality(club.ClubLevel).GetCAFromPercent(Balance.Newcomers.Youngster);
        Turn(work, squad, club, ValidationUtil.MIN_PLAYER_IN_SQUAD, _ => ability);
    }

    /// <summary>The computer finds somebody as good for each who retires.</summary>
    public static void TurnBot(Work work, SquadData squad, ClubData club) =>
        Turn(work, squad, club, squad.Players.Count, retired => retired.CA);

    /// <param name="rate">How good the successor of somebody who retires is.</param>
    private static void Turn(Work work, SquadData squad, ClubData club, int fewest, Func<PlayerData, float> rate)
    {
        squad.Players.ForEach(Turn);
        var retired = squad.Players.FindAll(player => player.Age > player.RetireAge);
        if (retired.Count == 0) return;

        squad.Players.RemoveAll(retired.Contains);
        var random = work.NewRandom();
        var (maker, home) = (new PlayerMaker(random), Nation.Find(club.Country) ?? random.Pick(Nation.All));
        foreach (var last in retired.Take(fewest - squad.Players.Count))
            squad.Players.Add(maker.MakeSuccessor(last, squad.Players, home, rate(last)));
        SquadBuilder.LineUpAnew(squad, work.Now);
        Balance.Squads.Rate(squad, club.ClubLevel);
    }

    private static void Turn(PlayerData player)
    {
        player.Age++;
        // Managers can't renew contracts yet. Clubs do it themselves, and in time, so that nobody is warned in vain.
        player.ContractDuration = player.ContractDuration > 2 ? player.ContractDuration - 1 : Balance.Squads.NewContract;
        Balance.Squads.SetPrices(player);
    }
}
