using Quendrix.Game.Core;
using Quendrix.Model.Alliance;
using Quendrix.Model.Club;
using Quendrix.Model.Cup;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Social.Rankings;

/// <summary>A club or an alliance in a ranking.</summary>
/// <param name="Change">Negative: it has climbed.</param>
internal sealed record RankingRow(int Place, Guid ID, string Name, ClubEmblemData? Emblem, long Score, int Change, bool IsOwn, bool IsFriend = false,
    bool IsMate = false)
{
    public static RankingRow Of(LeagueLeaderboardData club) => Of(club, ChangeOf(club.RankingState));

    /// <summary>A friend in the same alliance is shown as a friend.</summary>
    public static RankingRow Of(CupLeaderboardData club, int change)
    {
        var isOwn = club.ClubID == UserManager.Instance.ClubData!.ID;
        return new(club.CurrentPlace, club.ClubID, club.ClubName, club.ClubEmblem, club.CurrentScore, change, isOwn,
            IsFriend: !isOwn && club.IsPlayerFriend, IsMate: !isOwn && !club.IsPlayerFriend && club.IsPlayerAlliance);
    }

    public static RankingRow Of(AllianceLeaderboardData alliance, int index)
    {
        var own = UserManager.Instance.ClubData!;
        return new(index + 1, alliance.AllianceID, alliance.AllianceName, null, alliance.CurrentScore, ChangeOf(alliance.RankingState),
            IsOwn: own.JoinedAlliance && own.AllianceID == alliance.AllianceID);
    }

    private static int ChangeOf(RankingState state) => state switch
    {
        RankingState.RankUp => -1,
        RankingState.RankDown => 1,
        _ => 0,
    };
}
