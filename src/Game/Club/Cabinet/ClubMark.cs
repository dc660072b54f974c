using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Club.Cabinet;

/// <summary>Gifts wait in the club's inventory.</summary>
internal sealed class ClubMark : IPageMark
{
    public string Page => Ui.Pages.Page.Club;

    public PageNews? Find(DateTime now) => GiftBox.All.Count() is > 0 and var waiting ? PageNews.Of(waiting) : null;
}
