using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Scrolling;

namespace Quendrix.Game.Club.Cabinet;

/// <summary>What the club shows of itself, what it owns, and what it is called.</summary>
[Page(Page.Club)]
public sealed class ClubPage : BaseContentCanvas
{
    public const string Inventory = "club_inventory";

    private DateTime lastVisit;

    public ClubPage()
    {
        HighestHeight = float.PositiveInfinity;
        pageNames = ["club_shelf", Inventory, "club_details"];
        contentScrollSnap = Add(new ScrollRectSnap { Pages = [new CabinetContent(), new ClubInventoryContent(), new ClubDetailContent()] });
    }

    /// <summary>A visit counts once a day.</summary>
    protected override void OnShown()
    {
        base.OnShown();
        var today = DataManager.Instance.ServerTime.Date;
        if (lastVisit == today) return;
        lastVisit = today;
        NetworkController.Instance.VisitClub().Quietly();
    }
}
