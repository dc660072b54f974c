namespace Quendrix.Model.Account;

public enum CupRewardType
{
    SmallDailyReward,
    BigDailyReward,
}
