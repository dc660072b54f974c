using Quendrix.Game.Core;
using Quendrix.Game.Social.Fame;
using Quendrix.Game.Ui;
using Quendrix.Model.Club;

namespace Quendrix.Game.Tests.Social;

public sealed class FameTests
{
    [Theory]
    [InlineData(0, 0, TierChangeType.NoChange)]
    [InlineData(101, 0, TierChangeType.NoChange)]
    [InlineData(0, 100, TierChangeType.WorldRankUp100Entry)]
    [InlineData(100, 101, TierChangeType.DropWorldRank100)]
    [InlineData(5, 0, TierChangeType.DropWorldRank100)]
    [InlineData(5, 4, TierChangeType.WorldRankUp100Better)]
    [InlineData(5, 5, TierChangeType.StayWorldRank100)]
    internal void A_manager_hears_of_the_best_hundred_only(long before, long now, TierChangeType change) =>
        Assert.Equal(change, ClubTierRecorder.Compare(before, now));

    [Theory]
    [InlineData("2031-05-04T23:59", "2031-05-05")]
    [InlineData("2031-05-05T00:00", "2031-05-12")]
    [InlineData("2031-05-06T12:00", "2031-05-12")]
    public void The_world_is_ranked_on_mondays(string now, string next) =>
        Assert.Equal(DateTime.Parse(next), ClubTierRecorder.GetNextMonday(DateTime.Parse(now)));

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Gifts_are_promised_only_where_some_wait(bool isWaiting)
    {
        using var game = TestGame.LoggedIn();
        if (isWaiting) UserManager.Instance.ClubData!.GiftItem.EmblemGift[Guid.NewGuid()] = new ClubEmblemData(IdentityCatalogue.EmblemOfHundred) { Owned = 1 };
        UIManager.inst!.Show(new ClubTierPopup(TierChangeType.WorldRankUp100Entry));
        game.WaitUntil(game.Shows<ClubTierPopup>);
        Assert.Equal(isWaiting, game.Shows(Localize("you_got_new_gift")));
    }

    [Fact]
    public void A_new_tier_is_celebrated_once()
    {
        using var game = TestGame.LoggedIn();
        game.Pass(2);
        UserManager.Instance.SquadData.ManagerFame = 600;
        UserManager.Instance.ClubData!.WorldRanking = 7;
        UserManager.Instance.TellChange();
        game.ComeHome();
        game.WaitFor(Localize("club_tier_2"));
        Assert.True(game.Shows("7th"));
        game.Picture("fame-new-place");
        game.Press(Localize("ok"));
        UserManager.Instance.TellChange();
        game.ComeHome();
        game.Pass(1);
        Assert.False(game.Shows<ClubTierPopup>());
    }
}
