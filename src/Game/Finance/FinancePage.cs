using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Scrolling;

namespace Quendrix.Game.Finance;

/// <summary>The club's money: its book, and the prices that the manager sets.</summary>
[Page(Page.Finance)]
public sealed class FinancePage : BaseContentCanvas
{
    private readonly ScrollRectSnap subPages;
    private readonly FinanceTicketBonusContent prices = new();
    private readonly Element[] open;
    private readonly Element[] partners = [new FinanceSponsorContent(), new FinanceTVRightContent()];

    public FinancePage()
    {
        HighestHeight = float.PositiveInfinity;
        open = [new FinanceOverviewContent(), prices];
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

    protected override void OnHidden()
    {
        prices.LetGo();
        base.OnHidden();
    }
}
