using Quendrix.Model.Account;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Server.Data;
using Quendrix.Server.Live;
using Quendrix.Server.World;

namespace Quendrix.Server.Players;

/// <summary>The computer's clubs buy too.</summary>
internal static class Rivals
{
    /// <summary>
    /// Some club signs him for whom he is better than its weakest in the same job, so that no speciality gets lost. Perhaps none
    /// needs him.
    /// </summary>
    public static void Sign(Work work, League league, Offer offer)
    {
        offer.RivalComes = null;
        foreach (var rival in work.NewRandom().Shuffled(league.Bots))
        {
            if (!Replace(work, league, rival, SquadData.Clone(offer.Player))) continue;
            offer.Sell(work.Look<ClubData>(rival));
            return;
        }
    }

    private static bool Replace(Work work, League league, Guid rival, PlayerData newcomer)
    {
        var last = work.Look<SquadData>(rival).Players.Where(player => player.Role == newcomer.Role
            && (!player.HasSpeciality || player.SpecialityID == newcomer.SpecialityID))
            .MinBy(static player => player.CA);
        if (last == null || last.CA >= newcomer.CA) return false;

        FormerTeams.Keep(work, rival);
        var squad = work.Get<SquadData>(rival);
        newcomer.Heal();
        (newcomer.Condition, newcomer.ShirtNumber) = (100, last.ShirtNumber);
        squad.Players[squad.Players.FindIndex(player => player.ID == last.ID)] = newcomer;
        SquadBuilder.LineUpAnew(squad, work.Now);
        Balance.Squads.Rate(squad, league.Level);
        return true;
    }
}
