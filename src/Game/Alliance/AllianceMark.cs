using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Alliance;

/// <summary>Something can be claimed in the alliance, or clubs wait for the manager's answer.</summary>
internal sealed class AllianceMark : IPageMark
{
    public string Page => Ui.Pages.Page.Alliance;

    public PageNews? Find(DateTime now)
    {
        var manager = AllianceManager.Instance;
        var isAsked = manager.IsLeader && manager.AllianceData!.ToBeApproveMember.Count > 0;
        return isAsked || UserManager.Instance.AllianceCompactInfo.IsRewardAvailable ? PageNews.OfAlliance : null;
    }
}
