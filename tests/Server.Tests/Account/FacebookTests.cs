using Quendrix.Model.Social;

namespace Quendrix.Server.Tests.Account;

public sealed class FacebookTests : IDisposable
{
    private static readonly SocialPerson Ada = SocialPerson.Of("Ada's secret");
    private static readonly SocialPerson Eve = SocialPerson.Of("Eve's secret");

    private readonly TestServer server = new();

    [Fact]
    public async Task An_id_that_everybody_sees_opens_no_account()
    {
        using var ada = await server.Register("device", "Ada");
        await ada.Ask("Authenticate", Login("device", Ada.Id, Ada.Proof));
        using var eve = await server.Connect();

        foreach (var proof in (string?[])[null, "", Ada.Id, Eve.Proof])
            Assert.Equal("error_facebook_refused", await eve.Fail("Authenticate", Login("Eve's device", Ada.Id, proof)));
        Assert.Equal("error_facebook_refused", await eve.Fail("RegisterAndLogin", new
        {
            UID = "Eve's device", FBID = Ada.Id, ManagerName = "Eve", ClubName = "Eavesdroppers", City = "X", StadiumName = "Y", Nation = "GBR",
        }));

        var found = await eve.Ask("Authenticate", Login("Ada's other device", Ada.Id, Ada.Proof));
        Assert.Equal(ada.Login.UserData.ID, (Guid)found["UserData"]!["ID"]!);
    }

    [Fact]
    public async Task A_club_is_connected_with_one_person_until_it_moves_away()
    {
        using var ada = await server.Register("device", "Ada");
        await ada.Ask("Authenticate", Login("device", Ada.Id, Ada.Proof));
        Assert.Equal("error_facebook_other", await ada.Fail("Authenticate", Login("device", Eve.Id, Eve.Proof)));
        Assert.Equal("error_facebook_no_club", await ada.Fail("Authenticate", Login("new device", Eve.Id, Eve.Proof)));

        using var owner = await server.Connect();
        var moved = await owner.Ask("AuthenticateByClubAndManagerName", new
        {
            ClubName = ada.Login.ClubData.Name, ManagerName = "Ada", UID = "new device", ada.Login.RecoveryWord,
        });
        Assert.False((bool)moved["UserData"]!["BindFBID"]!);
        Assert.Equal("error_facebook_no_club", await ada.Fail("Authenticate", Login("device", Ada.Id, Ada.Proof)));
        await owner.Ask("Authenticate", Login("new device", Eve.Id, Eve.Proof));
    }

    /// <summary>Everybody sees the ids of others, and might say that they are his friends.</summary>
    [Fact]
    public async Task Friends_of_the_network_are_asked_first()
    {
        using var ada = await server.Register("device", "Ada");
        await ada.Ask("Authenticate", Login("device", Ada.Id, Ada.Proof));
        using var eve = await server.Register("Eve's device", "Eve");
        var lists = (await eve.Ask("AddFacebookFriends", new { FBFriends = new[] { Ada.Id, Ada.Id, Eve.Id, "" } })).ToObject<FriendListReply>()!;
        Assert.Empty(lists.FriendList);
        var asked = (await ada.Ask("GetFriendList")).ToObject<FriendListReply>()!;
        Assert.Equal([eve.Login.ClubData.ID], asked.PendingFriendList.Select(static friend => friend.ID));
    }

    [Fact]
    public async Task The_reward_is_paid_once()
    {
        using var ada = await server.Register("device", "Ada");
        Assert.Equal("error_facebook_not_connected", await ada.Fail("ClaimFacebookLoginReward"));

        await ada.Ask("Authenticate", Login("device", Ada.Id, Ada.Proof));
        var paid = await ada.Ask("ClaimFacebookLoginReward", new { reward = new { Token = 1_000_000 } });
        Assert.Equal(ada.Login.UserData.goldCoin + Balance.Rewards.FacebookLogin["Token"], (int)paid["CurrentInAppItem"]!["Token"]!);
        Assert.Equal("error_reward_claimed", await ada.Fail("ClaimFacebookLoginReward"));
    }

    [Fact]
    public async Task Who_connects_gets_what_the_published_sheet_promises()
    {
        var sheet = Path.Combine(server.Folder, "Sheets", "FacebookRewardConfig.csv");
        Directory.CreateDirectory(Path.GetDirectoryName(sheet)!);
        await File.WriteAllTextAsync(sheet, "being edited");
        using var ada = await server.Register("device", "Ada");
        await ada.Ask("Authenticate", Login("device", Ada.Id, Ada.Proof));
        Assert.Equal("error_reward_missing", await ada.Fail("ClaimFacebookLoginReward"));

        await File.WriteAllLinesAsync(sheet, ["Token,Cash", "7,90"]);
        var paid = await ada.Ask("ClaimFacebookLoginReward");
        Assert.Equal("""{"Token":7,"Cash":90}""", paid["Reward"]!.ToString(Newtonsoft.Json.Formatting.None));
        Assert.Equal(ada.Login.UserData.goldCoin + 7, (int)paid["CurrentInAppItem"]!["Token"]!);
    }

    public void Dispose() => server.Dispose();

    private static object Login(string device, string id, string? proof) => new { UID = device, FBID = id, FBProof = proof };
}
