using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Net;

namespace Quendrix.Game.Rewards.Levels;

/// <summary>The menu marks the manager's page from the first moment on while rewards of finished tasks wait there.</summary>
internal sealed class FinishedTasks : ILoginReward
{
    public int Order => 0;

    public LoginOccasion Occasion => LoginOccasion.Unseen;

    public IEnumerator<Wait> Offer()
    {
        NetworkController.Instance.GetUnclaimedManagerLevelRewardNum().Quietly()
            .Then(static reply => UserManager.Instance.UnclaimedRewardNum = reply.UnclaimedRewardNum);
        yield break;
    }
}
