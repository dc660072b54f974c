using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Scrolling;

namespace Quendrix.Game.Finance;

/// <summary>The club's money: its book, and the prices that the manager sets.</summary>
[Page(Page.Finance)]
public sealed class FinancePage : BaseContentCanvas
{
    private readonly ScrollRectSnap subPages;
    private readonly Element[] open = [new FinanceOverviewContent(), new FinanceTicketBonusContent()];
    private readonly Element[] partners = [new FinanceSponsorContent(), new FinanceTVRightContent()];

    public FinancePage()
    {
        HighestHeight = float.PositiveInfinity;
        pageNames = ["finance_overview", "finance_prices", "finance_sponsors", "finance_tv_rights"];
        contentScrollSnap = subPages = Add(new ScrollRectSnap { Pages = open });
    }

    /// <summary>Contracts with sponsors and broadcasters are ready, but no club is offered any yet.</summary>
    public bool ShowsPartners
    {
        set
        {
            subPages.Pages = value ? [.. open, .. partners] : open;
            ShowSubPage();
        }
    }
}
