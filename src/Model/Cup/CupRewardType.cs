namespace Quendrix.Model.Cup;

public enum CupRewardType
{
    SmallDailyReward,
    BigDailyReward,
}
