using Quendrix.Model.Alliance;
using Quendrix.Model.Rewards;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Alliance.Playoffs;

/// <summary>What a week's league brings an alliance and its members.</summary>
internal sealed class Prizes(Work work, LeagueWeek week)
{
    /// <summary>All that waits for a member: he has it then.</summary>
    public static Goods TakeFrom(AllianceMemberData member)
    {
        var goods = member.TournamentReward.Goods + TakeOrangeCaps(member) + TakePurpleCaps(member);
        member.TournamentReward.ClearRewardToClaim();
        return goods;
    }

    public static Goods TakeOrangeCaps(AllianceMemberData member)
    {
        var caps = member.OrangeTrophyRewardRecieved;
        member.OrangeTrophyRewardRecieved = 0;
        return Price(caps, "OrangeTrophy");
    }

    public static Goods TakePurpleCaps(AllianceMemberData member)
    {
        var caps = member.PurpleTrophyRewardRecieved;
        member.PurpleTrophyRewardRecieved = 0;
        return Price(caps, "PurpleTrophy");
    }

    /// <param name="place">From 1.</param>
    public void Give(AllianceData alliance, int place)
    {
        var (trophy, prize) = ((AllianceTrophy)place, new AllianceRewardPlaces(Balance.AllianceRules.League.TournamentReward[place]));
        alliance.AllianceTrophys[trophy] = alliance.CountTrophies(trophy) + 1;
        alliance.CurrentTrophy = trophy;
        alliance.Fund += prize.fund;
        // The computer's members have as many packs as they want.
        foreach (var member in alliance.Member.Values.Where(member => !Neighbours.Includes(work, member.ClubID) && WasThere(alliance, member.ClubID)))
            member.TournamentReward.Add(prize);
        work.Tell(new LeaguePlaced(alliance.Captain, alliance.ID, week.Ceremony, place));
    }

    private static Goods Price(int caps, string kind) => new() { Tokens = caps * Balance.AllianceRules.League.TournamentSpecialReward[kind] };

    /// <summary>Nobody comes on Sunday for what the others have played for. Of those who came long ago it may be unknown when.</summary>
    private bool WasThere(AllianceData alliance, Guid club) =>
        !work.TryLook<AllianceBook>(alliance.ID, out var book) || book.Joined.GetValueOrDefault(club) <= week.Draw;
}
