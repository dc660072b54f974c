using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Cup;

/// <summary>A reward for the wins of the day waits, or the prize of a cup that is over.</summary>
internal sealed class CupMark : IPageMark
{
    public string Page => Ui.Pages.Page.Cup;

    public PageNews? Find(DateTime now)
    {
        var club = UserManager.Instance.ClubData!;
        var isEarned = club.DailyCupRewardData is [var next, ..] && next.CurrentWin >= next.WinsNeeded;
        return isEarned || club.UnclaimedRewards.Exists(static result => result.Goods != default) ? PageNews.Warning : null;
    }
}
