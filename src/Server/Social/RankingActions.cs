using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Cup;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Social;
using Quendrix.Server.Actions;
using Quendrix.Server.Alliance;
using Quendrix.Server.Cup;
using Quendrix.Server.Data;

namespace Quendrix.Server.Social;

/// <summary>All clubs and alliances, by what they have won.</summary>
public sealed class RankingActions : Feature
{
    /// <summary>Nobody reads further down, but everybody looks for himself, his friends and the next to overtake.</summary>
    private const int Shown = 200;

    public LeagueLeaderboardReply GetLeagueGlobalLeaderboard(LeaderBoradType leagueLeaderboardType)
    {
        var clubs = Rank(Ranking.OfLeagues, leagueLeaderboardType);
        var before = FindPlacesBefore(leagueLeaderboardType, clubs.Select(static entry => entry.Club));
        var rows = Describe<LeagueLeaderboardData>(clubs);
        foreach (var row in rows) row.RankingState = Compare(before, row.ClubID, row.CurrentPlace);
        return new LeagueLeaderboardReply(rows);
    }

    public GlobalCupLeaderboardReply GetCupGlobalLeaderboard(LeaderBoradType cupLeaderboardType)
    {
        // Some may have ended since somebody last looked.
        new CupCalendar(Work).Settle();
        return new GlobalCupLeaderboardReply(Describe<CupLeaderboardData>(Rank(Ranking.OfCups, cupLeaderboardType)));
    }

    public AllianceLeaderboardReply GetAllianceLeaderboard()
    {
        var alliances = Alliances.All(Work).OrderByDescending(static alliance => alliance.GetAllianceScore())
            .ThenByDescending(static alliance => alliance.Level).ToList();
        var before = FindPlacesBefore(LeaderBoradType.AllianceScore, alliances.Select(static alliance => alliance.ID));
        return new AllianceLeaderboardReply(
        [
            .. alliances.Select((alliance, index) => new AllianceLeaderboardData
            {
                AllianceID = alliance.ID, AllianceEmblem = alliance.Avatar, AllianceName = alliance.Name, CurrentScore = alliance.GetAllianceScore(),
                RankingState = Compare(before, alliance.ID, index + 1),
            }),
        ]);
    }

    /// <summary>Yesterday's, or of the last day on which somebody looked.</summary>
    private Dictionary<Guid, int> FindPlacesBefore(LeaderBoradType type, IEnumerable<Guid> order) =>
        RankingDay.Settle(Work, new Guid((int)type, 0, 0, new byte[8]), Now.Date, () => order).Before;

    /// <summary>A newcomer hasn't moved.</summary>
    private static RankingState Compare(Dictionary<Guid, int> before, Guid id, int place) => before.GetValueOrDefault(id, place).CompareTo(place) switch
    {
        > 0 => RankingState.RankUp,
        < 0 => RankingState.RankDown,
        _ => RankingState.UnChange,
    };

    private List<(Guid Club, long Score)> Rank(IReadOnlyDictionary<LeaderBoradType, Func<Work, Ranking>> rankings, LeaderBoradType type)
    {
        Refusal.If(!rankings.ContainsKey(type), "There is no such ranking.");
        return new ClubOrder(Work).By(rankings[type](Work));
    }

    private List<T> Describe<T>(List<(Guid Club, long Score)> clubs) where T : CupLeaderboardData, new()
    {
        var own = Club;
        var friends = own.FriendList.ToHashSet();
        var guests = CupWinners.Of(Work).ToDictionary(static guest => guest.ID);
        var next = FindNext(clubs, own.ID);
        return
        [
            .. clubs.Index()
                .Where(entry => entry.Index < Shown || entry.Index == next || entry.Item.Club == own.ID || friends.Contains(entry.Item.Club))
                .Select(entry => Describe(entry.Item.Club, entry.Item.Score, entry.Index + 1)),
        ];

        T Describe(Guid id, long score, int place)
        {
            var club = guests.GetValueOrDefault(id) ?? Work.Look<ClubData>(id);
            return new()
            {
                ClubID = club.ID,
                ClubName = club.Name,
                ManagerName = club.ManagerName,
                ClubEmblem = club.GetActiveEmblemData(),
                IsPlayerFriend = friends.Contains(club.ID),
                IsPlayerAlliance = own.JoinedAlliance && club.JoinedAlliance && club.AllianceID == own.AllianceID,
                CurrentScore = score,
                CurrentPlace = place,
            };
        }
    }

    /// <returns>Where those begin who are just ahead of a club; -1 when nobody is.</returns>
    private static int FindNext(List<(Guid Club, long Score)> clubs, Guid club)
    {
        var score = clubs.Find(entry => entry.Club == club).Score;
        var last = clubs.FindLastIndex(entry => entry.Score > score);
        return last < 0 ? -1 : clubs.FindIndex(entry => entry.Score == clubs[last].Score);
    }
}
