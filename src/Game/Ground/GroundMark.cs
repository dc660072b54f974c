using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Ground;

/// <summary>A building was finished.</summary>
internal sealed class GroundMark : IPageMark
{
    public string Page => Ui.Pages.Page.Ground;

    private static DateTime Done => UserManager.Instance.ClubData!.FacilityUpgradeDoneDate;

    public PageNews? Find(DateTime now) => Done != default && Done <= now ? PageNews.Warning : null;

    public (string Key, string Value)? GetSubject(DateTime now) => ("GroundBuildingEndTime", DateTimeHelper.ConvertToString(Done));
}
