using Quendrix.Model.Accounts;
using Quendrix.Model.Squads;
using Quendrix.Model.Squads.SquadValidation;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Squads;

/// <summary>What a new season does to a squad: a year older, a year less under contract.</summary>
internal static class SquadYear
{
    /// <summary>Who retires or is out of contract leaves. Youngsters fill a squad that has become too small.</summary>
    public static void Turn(Work work, SquadData squad, ClubData club) =>
        Turn(work, squad, club, ValidationUtil.MIN_PLAYER_IN_SQUAD, strength: 40);

    /// <summary>The computer renews every contract, and finds somebody as good for each who retires.</summary>
    public static void TurnBot(Work work, SquadData squad, ClubData club)
    {
        foreach (var player in squad.Players) player.ContractDuration++;
        Turn(work, squad, club, squad.Players.Count, squad.CAScore);
    }

    private static void Turn(Work work, SquadData squad, ClubData club, int fewest, double strength)
    {
        foreach (var player in squad.Players)
        {
            player.Age++;
            player.ContractDuration--;
            Balance.Squads.SetPrices(player);
        }

        if (squad.Players.RemoveAll(player => player.Age > player.RetireAge || player.ContractDuration < 1) == 0) return;
        var missing = Math.Max(fewest - squad.Players.Count, 0);
        var random = work.NewRandom();
        var home = Nation.Find(club.Country) ?? random.Pick(Nation.All);
        squad.Players.AddRange(new PlayerMaker(random).MakeSquad(home, club.ClubLevel, strength, missing));
        SquadBuilder.LineUpAnew(squad, work.Now);
        Balance.Squads.Rate(squad, club.ClubLevel);
    }
}
