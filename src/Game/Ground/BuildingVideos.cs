using Quendrix.Game.Core;
using Quendrix.Game.Services;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Videos;
using Quendrix.Model.Ground;

namespace Quendrix.Game.Ground;

/// <summary>Videos that take hours off a construction.</summary>
internal static class BuildingVideos
{
    public const string Placement = "SpeedupBuilding";

    public static void Watch() => UpgradeBuildingPopup.WhenClubIsFree(static () =>
        VideoAdsManager.Instance.ShowVideoAds(Placement, Accelerate));

    private static void Accelerate() => HomeGroundHelper.AccelerateByAds().Then(static reply =>
    {
        if (!reply.Success) return;
        VideoAdsManager.Report(AnalyticEventID.Ads_Speed_Building);
        if (reply.ClubData!.CurrentFacilityUpgrade == FacilityType.None) return;
        IPageMenu.Current?.ShowBackDropPopup(Localize("backdrop_reduced_building_time_x_hours", DataManager.Instance.VideoAdsSettings.AccelerateBuildingHour));
    });
}
