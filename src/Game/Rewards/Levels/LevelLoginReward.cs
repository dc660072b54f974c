using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Rewards.Achievements;

namespace Quendrix.Game.Rewards.Levels;

/// <summary>From the login on, the manager hears of all that he reaches; also of what has happened meanwhile.</summary>
internal sealed class LevelLoginReward : ILoginReward
{
    public int Order => 50;

    public IEnumerator<Wait> Offer()
    {
        AchievementManager.Instance.ShowModel();
        LevelCelebration.Instance.ShowModel();
        yield break;
    }
}
