using Quendrix.Model.Account;
using Quendrix.Model.Squad;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Players;

/// <summary>The computer's clubs buy too.</summary>
internal static class Rivals
{
    /// <summary>The newcomer replaces the weakest of the same job. Nothing happens when the club has nobody worse.</summary>
    public static void Sign(Work work, League league, Offer offer)
    {
        offer.RivalComes = null;
        if (league.Bots.Count == 0) return;
        var rival = work.NewRandom().Pick(league.Bots);
        var squad = work.Get<SquadData>(rival);
        var newcomer = SquadData.Clone(offer.Player);
        var last = squad.Players.Where(player => player.Role == newcomer.Role && player.SpecialityID == newcomer.SpecialityID)
            .MinBy(static player => player.CA);
        if (last == null || last.CA >= newcomer.CA) return;

        newcomer.ShirtNumber = last.ShirtNumber;
        squad.Players[squad.Players.IndexOf(last)] = newcomer;
        SquadBuilder.LineUpAnew(squad, work.Now);
        Balance.Squads.Rate(squad, league.Level);
        offer.Sell(work.Look<ClubData>(rival));
    }
}
