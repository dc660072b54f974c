using Quendrix.Model.Account;
using Quendrix.Model.Cup;
using Quendrix.Model.Wire;
using Quendrix.Server.Actions;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Cup;

/// <summary>The cups that a manager can play in at any time, and what he wins there.</summary>
public sealed partial class CupActions : Feature
{
    public CupLobbyReply GetCupLobbyInfo()
    {
        var cups = new CupCalendar(Work).Settle();
        DailyBoard.Open(Work, Club);
        return new CupLobbyReply(cups.ConvertAll(Describe), CupFeed.Read(Work, ClubId, cups), Club.UnclaimedRewards) { ClubData = Club };
    }

    public CupFeedReply GetCupActivityFeed() => new(CupFeed.Read(Work, ClubId, new CupCalendar(Work).Settle()));

    public CupLeaderboardReply GetCupLeaderboard(Guid cupId)
    {
        var cup = Find(cupId);
        return new CupLeaderboardReply(new CupLeaderboard
        {
            Participants = [.. cup.Rank(Now).Select(place => Describe(place.Club))],
            PayoutSpecificationPerCup = new PayoutSpecificationPerCup
            {
                PayoutRules = [.. Enumerable.Range(1, cup.Length.Prizes.Length).Select(place => new PayoutRule(place, GetPrize(cup, place)))],
            },
        });
    }

    /// <summary>The result of a cup that is over. Once.</summary>
    public ServerReply ClaimUnclaimedReward(Guid rewardId)
    {
        var reward = Club.UnclaimedRewards.Find(reward => reward.RewardId == rewardId) ?? throw new Refusal("error_reward_claimed");
        Club.UnclaimedRewards.Remove(reward);
        Purse.Receive(Income.CompetitivePrize, reward.Goods);
        return new ServerReply { ClubData = Club };
    }

    /// <summary>The reward for the wins of the day, doubled for somebody who has watched a video.</summary>
    public DailyCupRewardReply ClaimDailyCupReward(Guid rewardId, bool watchVideo)
    {
        DailyBoard.Open(Work, Club);
        var reward = Club.DailyCupRewardData.Find(reward => reward.id == rewardId) ?? throw new Refusal("error_reward_claimed");
        Refusal.If(reward.CurrentWin < reward.WinsNeeded, "error_cup_wins");

        if (watchVideo) TakeVideoOfDay();
        var times = watchVideo ? (int)Balance.Rewards.Videos.CupRewardMultiplier : 1;
        if (reward.RewardType == CupRewardType.BigDailyReward) CupFeed.Tell(Work, Club, reward, times);
        DailyBoard.Claim(Work, Club, Purse, times);
        Work.Tell(new CupRewardClaimed(ClubId));
        return new DailyCupRewardReply(Club.DailyCupRewardData, CupFeed.Read(Work, ClubId, new CupCalendar(Work).Settle()));
    }

    private TimedCup Find(Guid id) => new CupCalendar(Work).Settle().Find(cup => cup.ID == id) ?? throw new Refusal("error_cup_over");

    private int GetPrize(TimedCup cup, int place) => Balance.Cups.GetPrize(cup.Length, place, Club.ClubLevel);

    private CupLobbyData Describe(TimedCup cup)
    {
        var table = cup.Rank(Now);
        var own = table.FindIndex(place => place.Club.ID == ClubId);
        var other = own == 0 ? 1 : 0;
        return new CupLobbyData
        {
            id = cup.ID,
            Name = cup.Length.Name,
            colorCode = cup.Length.Colour,
            StartTime = cup.Start,
            EndTime = cup.End,
            // Nobody leads before the first match.
            LeaderPlace = table[other].Points.MP == 0 ? 0 : other + 1,
            LeaderPoints = table[other].Points.P,
            LeaderPrize = GetPrize(cup, other + 1),
            MyPlace = own + 1,
            MyPoints = own < 0 ? 0 : table[own].Points.P,
            MyPrize = GetPrize(cup, own + 1),
            TotalDailyWins = Club.CupDailyWin,
        };
    }

    private Participant Describe(CupClub club)
    {
        var known = club.Guest ?? Work.Look<ClubData>(club.ID);
        return new Participant
        {
            ClubId = club.ID, ClubName = known.Name, ClubEmblem = known.GetActiveEmblemData(), ClubPoints = club.GetPoints(Now),
            DateOfLastGame = club.Games.FindLast(game => game.Time <= Now).Time,
        };
    }
}
