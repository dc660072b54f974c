using Quendrix.Model.Account;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;
using Quendrix.Server.Balance;
using Quendrix.Server.Data;
using Quendrix.Server.Players;
using Quendrix.Server.World;

namespace Quendrix.Server.Squad;

/// <summary>
/// What a new season does to a squad: everybody is a year older, the oldest retire, and others leave whose contract has ended.
/// </summary>
internal static class SquadYear
{
    /// <summary>Youngsters come once the squad would be too small. They aren't worth what good players would have been.</summary>
    public static void Turn(Work work, SquadData squad, ClubData club)
    {
        var ability = Balance.Squads.Quality(club.ClubLevel).GetCAFromPercent(Balance.Newcomers.Youngster);
        foreach (var retired in Turn(work, squad, club, ValidationUtil.MIN_PLAYER_IN_SQUAD, _ => ability).Where(HasRetired))
            Fame.Add(work, club.ID, Renown.GetFameOfRetirement(retired));
    }

    /// <summary>
    /// The computer renews contracts in time, has a youngster for each who retires, and trains them all towards what its manager
    /// is able to.
    /// </summary>
    public static void Turn(Work work, SquadData squad, ClubData club, Neighbour neighbour)
    {
        foreach (var player in squad.Players.Where(player => player.ContractDuration <= 1))
            player.ContractDuration += Balance.Transfers.Renewal;
        var youngster = Standards.Youngster * squad.AverageCAForAllPlayers;
        Turn(work, squad, club, squad.Players.Count, _ => youngster);

        var goal = Balance.Squads.Quality(club.ClubLevel).GetCAFromPercent((float)(neighbour.Standard + Standards.GetRise(club.ClubLevel)));
        Train(squad, Math.Clamp(goal / squad.AverageCAForLineup, Standards.MostLost, Standards.MostGained));
        SquadBuilder.LineUpAnew(squad, work.Now);
        Balance.Squads.Rate(squad, club.ClubLevel);
        squad.NewTactics = new Playbook(neighbour, squad).Write();
    }

    /// <summary>The young learn, and the old slowly lose what they could.</summary>
    /// <param name="progress">Of the whole squad.</param>
    private static void Train(SquadData squad, double progress)
    {
        var usual = squad.Players.Average(static player => Trainings.GetYouth(player.Age));
        foreach (var player in squad.Players)
            PlayerMaker.Grow(player, (float)(progress * (1 + Standards.Learning * (Trainings.GetYouth(player.Age) - usual))));
    }

    /// <param name="rate">How good the successor of somebody who leaves is.</param>
    /// <returns>Who has left.</returns>
    private static List<PlayerData> Turn(Work work, SquadData squad, ClubData club, int fewest, Func<PlayerData, float> rate)
    {
        squad.Players.ForEach(Turn);
        var leaving = squad.Players.FindAll(player => HasRetired(player) || player.ContractDuration < 1);
        if (leaving.Count == 0) return leaving;

        squad.Players.RemoveAll(leaving.Contains);
        var random = work.NewRandom();
        var (maker, home) = (new PlayerMaker(random), Homeland.Find(club.Country) ?? random.Pick(Homeland.All));
        foreach (var last in leaving.Take(fewest - squad.Players.Count))
            squad.Players.Add(maker.MakeSuccessor(last, squad.Players, home, rate(last)));
        SquadBuilder.LineUpAnew(squad, work.Now);
        Balance.Squads.Rate(squad, club.ClubLevel);
        return leaving;
    }

    private static void Turn(PlayerData player)
    {
        player.Age++;
        player.ContractDuration--;
        player.PlayerFameChanged = 0;
        Balance.Transfers.SetPrices(player);
    }

    private static bool HasRetired(PlayerData player) => player.Age > player.RetireAge;
}
