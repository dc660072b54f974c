using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;

namespace Quendrix.Game.Rewards;

/// <summary>The reward of the day.</summary>
internal sealed class DailyLoginReward : ILoginReward
{
    public int Order => 20;

    public LoginOccasion Occasion => LoginOccasion.Greeting;

    public IEnumerator<Wait> Offer()
    {
        if (DataManager.Instance.DailyRewardData is { ClamedReward: false, RewardConfig.Count: > 0 } calendar)
            UIManager.inst!.Interrupt(new DailyRewardPopup(calendar));
        yield break;
    }
}
