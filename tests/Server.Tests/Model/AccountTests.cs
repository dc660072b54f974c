using Newtonsoft.Json;
using Quendrix.Model.Account;
using Quendrix.Model.Club;
using Quendrix.Model.Rewards;
using Quendrix.Model.Squad;

namespace Quendrix.Server.Tests.Model;

public class AccountTests
{
    [Fact]
    public void New_totals_keep_every_digit_and_leave_out_what_is_missing()
    {
        var user = new UserData { healthPacks = 4 };

        user.ItemCounts =
            JsonConvert.DeserializeObject<InAppItemCounts>("""{"Cash": 123456789.25, "Token": 2.9, "MoralePacks": 3}""");

        Assert.Equal((123456789.25m, 2, 4, 3), (user.money, user.goldCoin, user.healthPacks, user.moralePacks));
    }

    [Fact]
    public void Fame_goes_beyond_32_bits() =>
        Assert.Equal(5_000_000_000, new SquadData { ManagerFame = 3_000_000_000, SquadFame = 2_000_000_000 }.ClubFame);

    [Fact]
    public void Jerseys_are_counted()
    {
        var club = new ClubData();
        club.AddJersey(new ClubJerseyData { ID = "R1", JerseyParts = [] });
        club.AddJersey(new ClubJerseyData { ID = "R1", JerseyParts = [] });
        club.AddJersey(new ClubJerseyData { ID = "custom" });
        club.AddJersey(new ClubJerseyData { ID = "custom" });
        Assert.Equal([2, 1, 0], new[] { "R1", "custom", "R2" }.Select(club.GetJerseyOwnedById));

        club.RemoveJersey("R1");
        Assert.Equal(1, club.GetJerseyOwnedById("R1"));
        club.RemoveJersey("R1");
        club.RemoveJersey("R1");
        Assert.Equal(["custom"], club.Jerseys.Keys);
    }

    [Fact]
    public void Only_the_first_custom_emblem_is_free()
    {
        var emblem = new ClubEmblemData { EmblemParts = ["001", "002", "000", "001", "#ffffff", "#353535"] };
        var parts = new CustomEmblem
        {
            Shape = [new() { ID = "001", TokenPrice = 5 }],
            Pattern = [new() { ID = "001", TokenPrice = 100 }, new() { ID = "002", TokenPrice = 3 }],
            SecondaryColor = [new() { ID = "#ffffff", TokenPrice = 100 }, new() { ID = "#353535", TokenPrice = 1 }],
        };
        var club = new ClubData();

        club.CalculateEmblemPrice(emblem, parts);
        emblem.ConsturctId();
        Assert.Equal(0, emblem.TokenPrice);
        Assert.True(Guid.TryParse(emblem.ID, out _));

        club.ClaimedCustomEmblem = true;
        club.CalculateEmblemPrice(emblem, parts);
        emblem.ConsturctId();
        Assert.Equal((9, "001002000001#ffffff#353535"), (emblem.TokenPrice, emblem.ID));
    }

    [Fact]
    public void No_club_is_its_own_friend()
    {
        var (own, friend, asking) = (Guid.NewGuid(), Guid.NewGuid(), Guid.NewGuid());
        var club = new ClubData { ID = own, FriendList = [asking] };

        club.UpdateFriendAndPendingList([new() { ID = own }, new() { ID = friend }], [new() { ID = asking }]);

        Assert.Equal([friend], club.FriendList);
        Assert.Equal([asking], club.PendingFriendList);
    }
}
