using Quendrix.Model.Account;
using Quendrix.Model.Social;

namespace Quendrix.Server.Tests.Social;

/// <summary>Two managers, and the computer's clubs around them.</summary>
public sealed class FriendTests : IDisposable
{
    private readonly TestServer server = new();

    public void Dispose() => server.Dispose();

    [Fact]
    public async Task Whoever_asks_and_is_welcome_has_a_friend_until_one_of_them_ends_it()
    {
        using var ada = await server.Register();
        using var ben = await server.Register("other", "Ben");
        var found = (await ada.Ask("SearchFriendByClubName", new { ClubName = ben.Login.ClubData.Name.ToLowerInvariant() })).ToObject<FriendSearchReply>()!;
        Assert.Contains(found.FriendList, club => club.ID == Id(ben) && club.ManagerName == "Ben");

        await ada.Ask("RequestFriend", new { FriendClubId = Id(ben) });
        await ada.Ask("RequestFriend", new { FriendClubId = Id(ben) });
        var asked = (await Lists(ben)).PendingFriendList;
        Assert.Single(asked, club => club.ID == Id(ada));

        var answer = (await ben.Ask("AcceptFriend", new { FriendClubId = Id(ada), AcceptFriend = true })).ToObject<FriendAnswerReply>()!;
        Assert.DoesNotContain(answer.PendingFriendList, club => club.ID == Id(ada));
        Assert.Equal((Id(ada), Id(ben)), (Assert.Single(answer.FriendList).ID, Assert.Single((await Lists(ada)).FriendList).ID));
        found = (await ada.Ask("SearchFriendByClubName", new { ClubName = ben.Login.ClubData.Name })).ToObject<FriendSearchReply>()!;
        Assert.DoesNotContain(found.FriendList, club => club.ID == Id(ben));

        // Whoever plays on is seen to, however long ago he came.
        server.Clock.Advance(TimeSpan.FromHours(5));
        await Lists(ada);
        Assert.Equal(server.Clock.GetUtcNow().UtcDateTime, Assert.Single((await Lists(ben)).FriendList).LastLoginDate);

        await ada.Ask("RemoveFriend", new { FriendClubId = Id(ben) });
        Assert.Empty((await Lists(ada)).FriendList);
        Assert.Empty((await Lists(ben)).FriendList);
        Assert.Equal("error_no_friend", await ben.Fail("RemoveFriend", new { FriendClubId = Id(ada) }));
    }

    [Fact]
    public async Task What_can_not_be_is_refused_and_changes_nothing()
    {
        using var ada = await server.Register();
        using var ben = await server.Register("other", "Ben");
        Assert.Equal("error_friend_self", await ada.Fail("RequestFriend", new { FriendClubId = Id(ada) }));
        Assert.Equal("error_club_gone", await ada.Fail("RequestFriend", new { FriendClubId = Guid.NewGuid() }));
        Assert.Equal("request_no_longer_available", await ada.Fail("CancelRequestFriend", new { FriendClubId = Id(ben) }));

        await ada.Ask("RequestFriend", new { FriendClubId = Id(ben) });
        await ada.Ask("CancelRequestFriend", new { FriendClubId = Id(ben) });
        Assert.Equal("request_no_longer_available", await ben.Fail("AcceptFriend", new { FriendClubId = Id(ada), AcceptFriend = true }));

        // Two who ask each other needn't answer.
        await ada.Ask("RequestFriend", new { FriendClubId = Id(ben) });
        await ben.Ask("RequestFriend", new { FriendClubId = Id(ada) });
        Assert.Equal("error_friend_already", await ada.Fail("RequestFriend", new { FriendClubId = Id(ben) }));
        Assert.DoesNotContain((await Lists(ada)).PendingFriendList, club => club.ID == Id(ben));
    }

    [Fact]
    public async Task Nobody_has_more_friends_than_there_is_room_for()
    {
        Guid ada;
        using (var client = await server.Register()) ada = Id(client);
        server.Read(work => work.Get<ClubData>(ada).FriendList =
        [
            .. Enumerable.Range(0, Balance.Rewards.Friends.MaximumFriends).Select(static _ => Guid.NewGuid()),
        ]);
        using var full = await server.Connect();
        await full.LogIn("device");
        using var ben = await server.Register("other", "Ben");
        Assert.Equal("error_friends_full", await full.Fail("RequestFriend", new { FriendClubId = Id(ben) }));
        Assert.Equal("error_friends_full_there", await ben.Fail("RequestFriend", new { FriendClubId = ada }));
    }

    [Fact]
    public async Task The_computers_clubs_ask_a_newcomer_and_answer_him_when_they_come()
    {
        using var ada = await server.Register();
        Assert.Empty((await Lists(ada)).PendingFriendList);
        server.Clock.Advance(TimeSpan.FromMinutes(10));
        var lists = await Lists(ada);
        Assert.InRange(lists.PendingFriendList.Count, 2, 3);
        // One of them at least can be talked to at once.
        Assert.Contains(lists.PendingFriendList, club => server.Clock.GetUtcNow() - club.LastLoginDate < Balance.Chats.Stay);

        var league = await ada.Ask("GetLeagueData");
        var others = league["LeagueData"]!["Clubs"]!.Select(static club => Guid.Parse((string)club["ID"]!))
            .Except(lists.PendingFriendList.Select(static club => club.ID))
            .Where(club => club != Id(ada)).ToList();
        foreach (var club in others) await ada.Ask("RequestFriend", new { FriendClubId = club });
        Assert.Empty((await Lists(ada)).FriendList);

        server.Clock.Advance(TimeSpan.FromDays(3));
        var friends = (await Lists(ada)).FriendList;
        Assert.InRange(friends.Count, 3, others.Count - 1);
        Assert.Equal(friends.OrderByDescending(static friend => friend.ManagerLevel)
            .Select(static friend => friend.ManagerLevel), friends.Select(static friend => friend.ManagerLevel));
    }

    [Fact]
    public async Task Strangers_cant_flood_a_manager_with_requests()
    {
        using var ada = await server.Register();
        server.Change(work => work.Get<ClubData>(Id(ada)).PendingFriendList.AddRange(Enumerable.Range(0, 49).Select(static _ => Guid.NewGuid())));
        using var ben = await server.Register("ben");
        using var eve = await server.Register("eve");
        await ben.Ask("RequestFriend", new { FriendClubId = Id(ada) });
        Assert.Equal("error_friend_requests_full", await eve.Fail("RequestFriend", new { FriendClubId = Id(ada) }));
        await ada.Ask("AcceptFriend", new { FriendClubId = Id(ben), AcceptFriend = true });
        await eve.Ask("RequestFriend", new { FriendClubId = Id(ada) });
    }

    [Fact]
    public async Task A_trainee_brings_both_a_reward_once()
    {
        Guid ada;
        using (var client = await server.Register()) ada = Id(client);
        server.Read(work => work.Get<ClubData>(ada).ManagerLevel = 5);
        using var ben = await server.Connect();
        await ben.Ask("AutoRegister", new { UID = "other", ManagerName = "Ben", SkipTutorial = true, MentorClubID = ada });
        Assert.Equal("Ada", (string)(await ben.Ask("GetMentorDetail"))["MentorDetail"]!["ManagerName"]!);

        using var mentor = await server.Connect();
        await mentor.LogIn("device");
        Assert.Equal("error_goal_not_reached", await mentor.Fail("ClaimReferralReward", new { RewardID = "MentorHaveTrainees1" }));
        // Clubs that were only made to be somebody's trainee are never seen again.
        Assert.Empty(mentor.Login.ClubData.TraineeClubsID);
        server.Clock.Advance(TimeSpan.FromDays(3));
        await ben.LogIn("other");
        server.Change(work => work.Get<ClubData>(ada).ReferralProgress[ReferralProgressionType.HaveTrainees] = 5);
        await mentor.Ask("GetTraineeDetail");
        await mentor.LogIn("device");
        Assert.True(mentor.Login.ClubData.HasUncliamedReferralReward);
        var tokens = mentor.Login.UserData.goldCoin;
        var reply = await mentor.Ask("ClaimReferralReward", new { RewardID = "MentorHaveTrainees1" });
        Assert.Equal(tokens + 10, (int)reply["TokenLeft"]!);
        Assert.Equal("error_reward_claimed", await mentor.Fail("ClaimReferralReward", new { RewardID = "MentorHaveTrainees1" }));
        Assert.Equal("error_goal_not_reached", await mentor.Fail("ClaimReferralReward", new { RewardID = "TraineeReachLevel5" }));

        var jersey = (await mentor.Ask("ClaimReferralReward", new { RewardID = "MentorHaveTrainees5" })).ToObject<ReferralRewardReply>()!;
        Assert.Equal(1, jersey.ClubData!.GetJerseyOwnedById(jersey.Jersey!.ID));
        Assert.Equal((tokens + 10, 0), (jersey.TokenLeft, jersey.TokenReward));
    }

    private static Guid Id(TestClient client) => client.Login.ClubData.ID;

    private static async Task<FriendListReply> Lists(TestClient client) =>
        (await client.Ask("GetFriendList", new { ClubId = Id(client) })).ToObject<FriendListReply>()!;
}
