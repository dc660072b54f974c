using Quendrix.Model.Finance;
using Quendrix.Model.Rewards;
using Quendrix.Model.Shops;
using Quendrix.Server.Actions;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Shops;

/// <summary>Presents from sponsors, and the one for a video on the home page.</summary>
public sealed class PresentActions : Feature
{
    private const int MostBoosts = 2;

    private PresentsOfDay Presents => PresentsOfDay.Of(Work, Account);

    private double OwnBaseMoney => Balance.Money.BaseMoneyPerLeagueLevel.GetBaseMoneyByLevel(Club.ClubLevel);

    /// <summary>The free one. A manager who hasn't taken the last finds it here again.</summary>
    public SponsorRewardReply GetSponsorReward()
    {
        var presents = Presents;
        Refusal.If(presents.Waiting == null && Now < User.nextAvailableSponsorReward, "error_sponsor_wait");
        return new SponsorRewardReply(presents.Waiting ??= MakeReward());
    }

    /// <summary>Another one for a video, once the free one was taken.</summary>
    public SponsorRewardReply WatchAdsRefreshSponsorReward()
    {
        var presents = Presents;
        if (presents.Waiting == null)
        {
            Refusal.If(User.SponsorRewardClaimCount == 0, "error_sponsor_wait");
            TakeVideoOfDay();
            presents.Waiting = MakeReward();
            // So that it can be taken later, should the game end now.
            User.nextAvailableSponsorReward = Now;
        }
        return new SponsorRewardReply(presents.Waiting) { UserData = User };
    }

    /// <summary>A video adds the waiting present once more.</summary>
    public SponsorRewardReply WatchSponsorRewardAds()
    {
        var presents = Presents;
        if (presents.Waiting is not { CurrentWatchingAdsCount: < MostBoosts } waiting) throw new Refusal("error_sponsor_wait");
        TakeVideoOfDay();
        return new SponsorRewardReply(presents.Waiting = waiting with { CurrentWatchingAdsCount = waiting.CurrentWatchingAdsCount + 1 });
    }

    public ClaimSponsorRewardReply ClaimSponsorReward()
    {
        var presents = Presents;
        if (presents.Waiting is not { } waiting) throw new Refusal("error_reward_claimed");
        var goods = waiting.GetGoods();
        Purse.Receive(Income.Gift, goods);
        presents.Waiting = null;
        User.SponsorRewardClaimCount++;
        User.nextAvailableSponsorReward = Now.Date.AddDays(1);
        return new ClaimSponsorRewardReply(ClaimSuccess: true)
        {
            Tokens = goods.Tokens,
            Cash = (int)goods.Cash,
            RestCards = goods.RestPacks,
            HealCards = goods.HealthPacks,
            MoraleCards = goods.MoralePacks,
            NextAvailableClaim = User.nextAvailableSponsorReward,
            UserData = User,
        };
    }

    public HomePageRewardReply ClaimHomePageReward()
    {
        _ = Presents;
        Refusal.If(User.HomePageRewardClaimCount >= Balance.Rewards.Videos.HomeCashRewardMultiply.Count, "ads_not_available");
        TakeVideoOfDay();
        Purse.Receive(Income.Gift, new Goods { Cash = Balance.Rewards.Videos.GetHomeReward(User.HomePageRewardClaimCount, OwnBaseMoney) });
        return new HomePageRewardReply(++User.HomePageRewardClaimCount) { UserData = User };
    }

    private SponsorRewardData MakeReward() =>
        Balance.Shops.MakeSponsorReward(Work.NewRandom(), OwnBaseMoney) with { NextAvailableSponsorReward = Now.Date.AddDays(1) };
}
