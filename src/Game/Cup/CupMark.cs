using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Cup;

/// <summary>A reward for the wins of the day waits.</summary>
internal sealed class CupMark : IPageMark
{
    public string Page => Ui.Pages.Page.Cup;

    public PageNews? Find(DateTime now) =>
        UserManager.Instance.ClubData!.DailyCupRewardData is [var next, ..] && next.CurrentWin >= next.WinsNeeded ? PageNews.Warning : null;
}
