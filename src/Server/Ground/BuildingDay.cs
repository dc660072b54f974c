using Quendrix.Model.Rewards;
using Quendrix.Server.Account;
using Quendrix.Server.Data;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Ground;

/// <summary>The last day on which a manager has got construction plans.</summary>
[Kind("BuildingDay", CanBeLost = true)]
public sealed class BuildingDay
{
    public DateTime Day { get; set; }

    /// <summary>A new day brings as many construction plans as there are for one. Those that somebody has saved up stay.</summary>
    internal static void Open(Work work, ManagerAccount account)
    {
        var day = work.GetOrAdd<BuildingDay>(account.User.ID);
        if (day.Day >= work.Now.Date) return;
        day.Day = work.Now.Date;
        var missing = Balance.Rewards.Friends.FriendConstructionTicketPerDay - account.User.ConstructionPlanTicket;
        if (missing > 0) new Purse(work, account).Receive(Income.Gift, new Goods { ConstructionPlans = missing });
    }
}
