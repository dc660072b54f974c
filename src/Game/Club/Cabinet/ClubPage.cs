using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Scrolling;

namespace Quendrix.Game.Club.Cabinet;

/// <summary>What the club shows of itself, what it owns, and what it is called.</summary>
[Page(Page.Club)]
public sealed class ClubPage : BaseContentCanvas
{
    public const string Inventory = "club_inventory";

    public ClubPage()
    {
        HighestHeight = float.PositiveInfinity;
        pageNames = ["club_shelf", Inventory, "club_details"];
        contentScrollSnap = Add(new ScrollRectSnap { Pages = [new CabinetContent(), new ClubInventoryContent(), new ClubDetailContent()] });
    }
}
