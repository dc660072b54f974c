using Quendrix.Game.Core;
using Quendrix.Model.Alliance;
using Quendrix.Model.Club;
using Quendrix.Model.Cup;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Social;

namespace Quendrix.Game.Social.Rankings;

/// <summary>A club or an alliance in a ranking.</summary>
/// <param name="Change">Negative: it has climbed. Null: only the game knows, by what it saw the last time.</param>
internal sealed record RankingRow(int Place, Guid ID, string Name, long Score, int? Change)
{
    public bool IsClub { get; private init; } = true;

    public ClubEmblemData? Emblem { get; private init; }

    /// <summary>Empty for an alliance.</summary>
    public string ManagerName { get; private init; } = "";

    public bool IsOwn { get; private init; }

    public bool IsFriend { get; private init; }

    /// <summary>In the manager's alliance. A friend there is shown as a friend.</summary>
    public bool IsMate { get; private init; }

    public static RankingRow Of(LeagueLeaderboardData club) => Of(club, ChangeOf(club.RankingState));

    public static RankingRow Of(CupLeaderboardData club, int? change)
    {
        var isOwn = club.ClubID == UserManager.Instance.ClubData!.ID;
        return new(club.CurrentPlace, club.ClubID, club.ClubName, club.CurrentScore, change)
        {
            Emblem = club.ClubEmblem, ManagerName = club.ManagerName, IsOwn = isOwn, IsFriend = !isOwn && club.IsPlayerFriend,
            IsMate = !isOwn && !club.IsPlayerFriend && club.IsPlayerAlliance,
        };
    }

    /// <summary>By fame.</summary>
    public static RankingRow Of(LeaderboardData club) => new(club.CurrentStanding, club.ClubID, club.TeamName, club.ClubFame, 0)
    {
        Emblem = club.Emblem, ManagerName = club.ManagerName,
    };

    public static RankingRow Of(AllianceLeaderboardData alliance, int index)
    {
        var own = UserManager.Instance.ClubData!;
        return new(index + 1, alliance.AllianceID, alliance.AllianceName, alliance.CurrentScore, ChangeOf(alliance.RankingState))
        {
            IsClub = false, IsOwn = own.JoinedAlliance && own.AllianceID == alliance.AllianceID,
        };
    }

    private static int ChangeOf(RankingState state) => state switch
    {
        RankingState.RankUp => -1,
        RankingState.RankDown => 1,
        _ => 0,
    };
}
