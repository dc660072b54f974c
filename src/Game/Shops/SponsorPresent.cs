using Quendrix.Game.Core;
using Quendrix.Game.Videos;
using Quendrix.Model.Account;

namespace Quendrix.Game.Shops;

/// <summary>Whether a sponsor has something for the manager: one present a day is free, and two more come for videos.</summary>
internal static class SponsorPresent
{
    public const string Placement = "ExtraSponsor";

    private const int MaxRewardClaimCount = 3;

    private static UserData User => UserManager.Instance.UserData!;

    public static bool IsReady => DataManager.Instance.ServerTime >= User.nextAvailableSponsorReward;

    public static bool HasExtra =>
        !IsReady && User.SponsorRewardClaimCount is > 0 and < MaxRewardClaimCount && VideoAdsManager.Instance.IsPlacementAvailable(Placement);

    public static TimeSpan TimeLeft => User.nextAvailableSponsorReward - DataManager.Instance.ServerTime;
}
