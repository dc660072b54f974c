using Quendrix.Model.Alliance;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Alliance.Playoffs;

/// <summary>What a week's league brings an alliance and its members.</summary>
internal sealed class Prizes(Work work, LeagueWeek week)
{
    /// <param name="place">From 1.</param>
    public void Give(AllianceData alliance, int place)
    {
        var (trophy, prize) = ((AllianceTrophy)place, new AllianceRewardPlaces(Balance.AllianceRules.League.TournamentReward[place]));
        alliance.AllianceTrophys[trophy] = alliance.CountTrophies(trophy) + 1;
        alliance.CurrentTrophy = trophy;
        alliance.Fund += prize.fund;
        // The computer's members have as many packs as they want.
        foreach (var member in alliance.Member.Values.Where(member => !Neighbours.Includes(work, member.ClubID)))
            member.TournamentReward.Add(prize);
        work.Tell(new LeaguePlaced(alliance.Captain, alliance.ID, week.Ceremony, place));
    }
}
