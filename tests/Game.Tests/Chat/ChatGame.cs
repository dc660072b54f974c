using Quendrix.Game.Chat.Hub;
using Quendrix.Game.Core;
using Quendrix.Model.Account;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Tests.Chat;

internal static class ChatGame
{
    /// <summary>Two games on one server. Their managers are friends and in one alliance, and both are in the chat.</summary>
    public static TestGame OfTwoFriends(out TestGame guest)
    {
        var host = TestGame.LoggedIn();
        var club = UserManager.Instance.ClubData!;
        guest = host.Invite();
        Befriend(host, club, UserManager.Instance.ClubData!);
        foreach (var game in new[] { host, guest })
            game.WaitUntil(static () => ChatHubManager.Instance.AllianceChatStatus == ChatHubManager.ConnectionStatus.Connected);
        return host;
    }

    /// <summary>Makes two managers friends and members of one alliance, on the server and in their games.</summary>
    public static void Befriend(TestGame host, ClubData one, ClubData other)
    {
        var alliance = new AllianceData { ID = Guid.NewGuid(), Name = "Monsoon XI", Captain = one.ID, Level = 1 };
        host.OnServer(work =>
        {
            foreach (var (club, friend) in new[] { (one, other), (other, one) })
            {
                alliance.Member[club.ID] = new AllianceMemberData { ClubID = club.ID };
                Join(work.Get<ClubData>(club.ID), friend.ID, alliance.ID);
            }
            work.Add(alliance.ID, alliance);
        });
        Join(one, other.ID, alliance.ID);
        Join(other, one.ID, alliance.ID);
    }

    private static void Join(ClubData club, Guid friend, Guid alliance)
    {
        (club.AllianceID, club.JoinedAlliance) = (alliance, true);
        club.FriendList = [friend];
    }
}
