using Quendrix.Engine;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Cup.Board;

/// <summary>
/// The assistant's task of the week, to claim so many cup rewards. The server counts it; here it is only reported who gets there, and who
/// goes on.
/// </summary>
internal sealed class WeeklyCupTask
{
    private ManagerLevelActivityItem? task;

    private static string Key => $"ReachCupClaimRewardAssignment|{UserManager.Instance.UserData!.ID}";

    public void Fetch() => NetworkController.Instance.GetManagerLevelContent().Quietly()
        .Then(reply => task = reply.ManagerLevelContent.Find(static task => task.Type == AssistantActivityType.ClaimCupReward15Time));

    public void CountClaim()
    {
        if (task is null) return;
        if (!task.IsDone)
        {
            task.Num++;
            if (task.IsDone) AnalyticManager.Instance.Report(AnalyticEventID.CompleteCupWeeklyReward);
            return;
        }
        var preferences = Stage.Current.Services.Preferences;
        if (preferences.GetText(Key) == $"{task.RewardId}") return;
        AnalyticManager.Instance.Report(AnalyticEventID.BeyondCupWeeklyReward);
        preferences.Set(Key, $"{task.RewardId}");
    }
}
