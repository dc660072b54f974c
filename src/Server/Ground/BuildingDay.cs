using Quendrix.Model.Ground;
using Quendrix.Model.Rewards;
using Quendrix.Server.Account;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Ground;

/// <summary>What a manager has had on one day for building, at home and at friends'.</summary>
[Kind("BuildingDay")]
public sealed class BuildingDay
{
    public DateTime Day { get; set; }
    public int Speedups { get; set; }
    public int PlanVideos { get; set; }

    /// <summary>A new day brings as many construction plans as there are for one. Those that somebody has saved up stay.</summary>
    internal static BuildingDay Open(Work work, ManagerAccount account)
    {
        var day = work.GetOrAdd<BuildingDay>(account.User.ID);
        if (day.Day >= work.Now.Date) return day;
        (day.Day, day.Speedups, day.PlanVideos) = (work.Now.Date, 0, 0);
        var missing = Balance.Rewards.Friends.FriendConstructionTicketPerDay - account.User.ConstructionPlanTicket;
        if (missing > 0) new Purse(work, account).Receive(Income.Gift, new Goods { ConstructionPlans = missing });
        return day;
    }

    internal void CountSpeedup() => Refusal.If(++Speedups > GroundVideos.SpeedupsPerDay, "error_no_more_videos");

    internal void CountPlanVideo() => Refusal.If(++PlanVideos > GroundVideos.PlansPerDay, "error_no_more_videos");
}
