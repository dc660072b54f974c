using Quendrix.Model.Shops;
using Quendrix.Server.Account;
using Quendrix.Server.Data;

namespace Quendrix.Server.Shops;

/// <summary>What a manager has had today from sponsors and for videos, and the present that he hasn't taken yet.</summary>
[Kind("PresentsOfDay", CanBeLost = true)]
public sealed class PresentsOfDay
{
    public DateTime Day { get; set; }

    public SponsorRewardData? Waiting { get; set; }

    /// <summary>Each day begins anew; a present that waits stays.</summary>
    internal static PresentsOfDay Of(Work work, ManagerAccount manager)
    {
        var presents = work.GetOrAdd<PresentsOfDay>(manager.User.ID);
        if (presents.Day >= work.Now.Date) return presents;
        presents.Day = work.Now.Date;
        (manager.User.HomePageRewardClaimCount, manager.User.SponsorRewardClaimCount) = (0, 0);
        return presents;
    }
}
