using Quendrix.Model.Account;
using Quendrix.Model.Club;
using Quendrix.Server.Cup;
using Quendrix.Server.Data;
using Quendrix.Server.Squad;
using Quendrix.Server.World;

namespace Quendrix.Server.Tests.Club;

/// <summary>What a club wins and gets by itself.</summary>
public sealed class CabinetTests : IDisposable
{
    private readonly TestServer server = new();

    public void Dispose() => server.Dispose();

    [Fact]
    public async Task Trophies_of_a_kind_stand_together()
    {
        var club = await FoundClub();
        Run(work =>
        {
            foreach (var (place, level) in new[] { (1, 2), (4, 3), (3, 3), (1, 5), (1, 4) }) work.Tell(new SeasonEnded(club, place, level));
            work.Tell(new CupEnded(club, Place: 2, work.Now));
            work.Tell(new CupEnded(club, Place: 1, work.Now));
        });
        var trophies = Read(club).Trophies.Select(static trophy => (trophy.Kind, trophy.Place, trophy.Count, trophy.Level));
        Assert.Equal([(TrophyKind.League, 1, 3, 5), (TrophyKind.League, 3, 1, 3), (TrophyKind.Cup, 1, 1, 0)], trophies);
    }

    [Fact]
    public async Task Fame_brings_each_gift_once_and_it_is_opened_once()
    {
        var club = await FoundClub();
        Run(work => Fame.Add(work, club, 1500));
        Run(work => Fame.Add(work, club, 50));
        var gifts = Read(club).GiftItem;
        Assert.Equal((1, 1), (gifts.JerseyGift.Count, gifts.EmblemGift.Count));
        var (gift, jersey) = gifts.JerseyGift.Single();

        using var client = await server.Connect();
        await client.LogIn("device");
        var request = new { giftID = gift, clubID = club };
        await client.Ask("ClaimGiftItem", request);
        Assert.Equal("error_no_gift", await client.Fail("ClaimGiftItem", request));
        var now = Read(club);
        Assert.Equal((1, 0, 1), (now.GetJerseyOwnedById(jersey.ID), now.GiftItem.JerseyGift.Count, now.GiftItem.EmblemGift.Count));
        Assert.NotEqual(jersey.ID, now.ActiveJersey);
    }

    [Fact]
    public async Task Who_plays_sees_at_once_how_far_his_fame_is_from_the_next_gift()
    {
        using var client = await server.Register();
        var club = client.Login.ClubData;
        server.Change(work => Fame.Add(work, club.ID, 500));
        var told = (await client.Ask("GetLeaderboard"))["ClubData"]?.ToObject<ClubData>();
        Assert.Equal(Read(club.ID).LastUnlockedFame, told?.LastUnlockedFame);
    }

    private async Task<Guid> FoundClub()
    {
        using var client = await server.Register();
        return client.Login.ClubData.ID;
    }

    private ClubData Read(Guid club) => server.Read(work => work.Get<ClubData>(club));

    private void Run(Action<Work> job) => server.Read(work =>
    {
        job(work);
        return true;
    });
}
