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
    public static void Turn(Work work, SquadData squad, ClubData club)
    {
        foreach (var player in squad.Players)
        {
            player.Age++;
            player.ContractDuration--;
            Balance.Squads.SetPrices(player);
        }

        if (squad.Players.RemoveAll(player => player.Age > player.RetireAge || player.ContractDuration < 1) == 0) return;
        var missing = Math.Max(ValidationUtil.MIN_PLAYER_IN_SQUAD - squad.Players.Count, 0);
        var random = work.NewRandom();
        var home = Nation.Find(club.Country) ?? random.Pick(Nation.All);
        squad.Players.AddRange(new PlayerMaker(random).MakeSquad(home, club.ClubLevel, best: 40, missing));
        SquadBuilder.LineUpAnew(squad, work.Now);
        Balance.Squads.Rate(squad, club.ClubLevel);
    }
}
