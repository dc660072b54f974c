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
    /// <summary>
    /// A player who stays keeps his place, as the manager has chosen it, unless most of them leave. Youngsters come once the squad would be too
    /// small. They aren't worth what good players would have been.
    /// </summary>
    public static void Turn(Work work, SquadData squad, ClubData club)
    {
        var ability = Balance.Squads.Quality(club.ClubLevel).GetCAFromPercent(Balance.Newcomers.Youngster);
        var leaving = Age(squad);
        foreach (var last in leaving)
        {
            if (squad.Players.Count <= ValidationUtil.MIN_PLAYER_IN_SQUAD)
            {
                var youngster = MakeSuccessor(work, squad, club, last, ability);
                Signings.Bind(youngster, work.Now);
                squad.AddPlayer(youngster);
            }
            squad.RemovePlayer(last.ID);
        }
        if (leaving.Count > squad.Players.Count / 2) SquadBuilder.LineUpAnew(squad, work.Now);
        Balance.Squads.Rate(squad, club.ClubLevel);
        foreach (var retired in leaving.Where(HasRetired)) Fame.Add(work, club.ID, Renown.GetFameOfRetirement(retired));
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
        foreach (var last in Age(squad)) squad.Players[squad.Players.IndexOf(last)] = MakeSuccessor(work, squad, club, last, youngster);
        SquadBuilder.LineUpAnew(squad, work.Now);
        Balance.Squads.Rate(squad, club.ClubLevel);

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

    /// <returns>Who leaves.</returns>
    private static List<PlayerData> Age(SquadData squad)
    {
        squad.Players.ForEach(Turn);
        return squad.Players.FindAll(static player => HasRetired(player) || player.ContractDuration < 1);
    }

    private static PlayerData MakeSuccessor(Work work, SquadData squad, ClubData club, PlayerData last, float ability)
    {
        var random = work.NewRandom();
        return new PlayerMaker(random).MakeSuccessor(last, squad.Players, Homeland.Find(club.Country) ?? random.Pick(Homeland.All), ability);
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
