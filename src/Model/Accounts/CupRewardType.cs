namespace Quendrix.Model.Accounts;

public enum CupRewardType
{
    SmallDailyReward,
    BigDailyReward,
}
