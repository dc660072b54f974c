using Quendrix.Model.Wire;
using Quendrix.Server.Account;
using Quendrix.Server.Data;

namespace Quendrix.Server.Rewards;

/// <summary>What the manager gets for coming today.</summary>
internal sealed class RewardsLogin : ILoginStep
{
    public int Order => 60;

    public void Greet(Work work, ManagerAccount manager, LoginReply reply)
    {
        reply.DailyReward = DailyCalendar.Open(work, manager);
        new AchievementBook(work, manager).Review();
    }
}
