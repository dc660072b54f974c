using Quendrix.Model.Account;
using Quendrix.Model.Finance;
using Quendrix.Model.Squad;
using Quendrix.Model.Training;
using Quendrix.Server.Balance;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Training;

/// <summary>
/// A club's trainings of today, and what its sponsors offer for a day with enough of them. The offer stays until it is claimed.
/// </summary>
[Kind("TrainingDay", CanBeLost = true)]
public sealed class TrainingDay
{
    public DateTime Date { get; set; }
    public int Trainings { get; set; }

    /// <summary>Those that a video made better.</summary>
    public int Videos { get; set; }

    /// <summary>Today's offer was made.</summary>
    public bool IsRewarded { get; set; }
    public List<TrainingReward> Offer { get; set; } = [];

    /// <summary>Videos have raised the offer to so many times its worth.</summary>
    public int Multiplier { get; set; } = 1;

    /// <summary>Turns the page when a new day has begun, and brings the squad's count in line.</summary>
    internal static TrainingDay Open(Work work, Guid club)
    {
        var day = work.GetOrAdd<TrainingDay>(club);
        if (day.Date < work.Now.Date) (day.Date, day.Trainings, day.Videos, day.IsRewarded) = (work.Now.Date, 0, 0, false);
        day.Tell(work.Get<SquadData>(club));
        return day;
    }

    internal void Count(Work work, Guid club)
    {
        Trainings++;
        Reward(work, club);
    }

    internal void Claim(Work work, Guid club)
    {
        (Offer, Multiplier) = ([], 1);
        Reward(work, club);
    }

    /// <summary>An offer of an earlier day is claimed first.</summary>
    private void Reward(Work work, Guid club)
    {
        if (!IsRewarded && Offer.Count == 0 && Trainings >= Balance.Trainings.Settings.MinimumTrainPerDay)
        {
            var money = Money.BaseMoneyPerLeagueLevel.GetBaseMoneyByLevel(work.Look<ClubData>(club).ClubLevel);
            Offer = Draw(work.NewRandom(), money);
            IsRewarded = true;
        }
        Tell(work.Get<SquadData>(club));
    }

    private static List<TrainingReward> Draw(Random random, double baseMoney) =>
    [
        .. random.Shuffled(Balance.Trainings.SponsorRewards).Take(Balance.Trainings.SponsorOffers).Select(kind =>
            new TrainingReward(kind.Reward, Math.Round(random.Between(kind.Least, kind.Most) * (kind.Reward == "Cash" ? baseMoney : 1)))),
    ];

    /// <summary>While an offer waits, the day counts as done.</summary>
    private void Tell(SquadData squad)
    {
        squad.TrainingRewardReadyToClaimed = Offer.Count > 0;
        squad.TrainingCount = squad.TrainingRewardReadyToClaimed ? Math.Max(Trainings, Balance.Trainings.Settings.MinimumTrainPerDay) : Trainings;
    }
}
