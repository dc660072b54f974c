using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Alliance;

/// <summary>Something can be claimed in the alliance.</summary>
internal sealed class AllianceMark : IPageMark
{
    public string Page => Ui.Pages.Page.Alliance;

    public PageNews? Find(DateTime now) => UserManager.Instance.AllianceCompactInfo.IsRewardAvailable ? PageNews.OfAlliance : null;
}
