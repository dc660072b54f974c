using Quendrix.Game.Chat.Hub;
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Core;
using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Chat;
using Quendrix.Server.Alliance;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Game.Tests.Chat;

internal static class ChatGame
{
    public static readonly Guid Alliance = Guid.NewGuid();

    /// <summary>A manager alone with clubs of the computer's.</summary>
    public static TestGame InAlliance() => InAlliance(out _);

    /// <param name="member">One of them.</param>
    public static TestGame InAlliance(out Guid member)
    {
        var game = TestGame.LoggedIn();
        var club = UserManager.Instance.ClubData!;
        var others = new List<Guid>();
        game.OnServer(work =>
        {
            others = [.. work.Look<League>(club.LeagueID).Bots.Take(3)];
            Found(work, [club.ID, .. others]);
        });
        (club.AllianceID, club.JoinedAlliance) = (Alliance, true);
        UserManager.Instance.AllianceCompactInfo = new AllianceCompactInfo { AllianceName = "Monsoon XI", TotalFavor = 340 };
        UserManager.Instance.TellChange();
        game.WaitUntil(static () => ChatHubManager.Instance.AllianceChatStatus == ChatHubManager.ConnectionStatus.Connected);
        member = others[0];
        return game;
    }

    /// <summary>Pulls the plug of the second connection alone.</summary>
    public static void LoseChat() => ChatHubManager.Instance.OnClientDisconnectedFromServer("the test has cut it");

    public static void Fill(ChatTalk talk, int count, int from = 0)
    {
        for (var i = from; i < from + count; i++)
            talk.Add(new ChatHubTextMessage
            {
                SenderClubID = Alliance, SenderManagerName = "Priya Nair", SenderClubName = "Kochi Pelicans",
                Date = new DateTime(2026, 1, 1).AddHours(i), TextMessage = $"message {i}",
            });
    }

    /// <summary>Two games on one server. Their managers are friends and in one alliance, and both are in the chat.</summary>
    public static TestGame OfTwoFriends(out TestGame guest)
    {
        var host = TestGame.LoggedIn();
        var club = UserManager.Instance.ClubData!;
        guest = host.Invite();
        Befriend(host, club, UserManager.Instance.ClubData!);
        foreach (var game in new[] { host, guest })
        {
            game.TakeTurn();
            game.WaitUntil(static () => ChatHubManager.Instance.AllianceChatStatus == ChatHubManager.ConnectionStatus.Connected);
        }
        return host;
    }

    private static void Befriend(TestGame host, ClubData one, ClubData other)
    {
        host.OnServer(work =>
        {
            Found(work, [one.ID, other.ID]);
            work.Get<ClubData>(one.ID).FriendList = [other.ID];
            work.Get<ClubData>(other.ID).FriendList = [one.ID];
        });
        foreach (var (club, friend) in new[] { (one, other), (other, one) })
            (club.AllianceID, club.JoinedAlliance, club.FriendList) = (Alliance, true, [friend.ID]);
    }

    private static void Found(Work work, List<Guid> clubs)
    {
        foreach (var club in clubs.Select(work.Get<ClubData>)) (club.AllianceID, club.JoinedAlliance) = (Alliance, true);
        // They have no past.
        work.GetOrAdd<AllianceBook>(Alliance).LivedUntil = work.Now;
        work.Add(Alliance, new AllianceData
        {
            ID = Alliance, Name = "Monsoon XI", Captain = clubs[0],
            Member = clubs.ToDictionary(static club => club, static club => new AllianceMemberData { ClubID = club }),
        });
    }
}
