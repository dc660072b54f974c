using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Finance;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Finance;

/// <summary>What came in and went out, today and in this season.</summary>
internal sealed class FinanceOverviewContent : Element, IShowsModel
{
    private readonly FinanceFigure balance = new(Localize("finance_balance"));
    private readonly FinanceFigure today = new(Localize("finance_today"));
    private readonly FinanceFigure season = new(Localize("finance_season"));
    private readonly BookSide income = new(Localize("finance_income"), Surface.Green);
    private readonly BookSide expenses = new(Localize("finance_expenses"), ColorPalette.Font.red);
    private decimal? shown;
    private bool isBusy;

    public FinanceOverviewContent()
    {
        Add(new PageCards([(190, 3), (694, 2)], highRows: [(190, 3), (660, 1), (740, 1)]) { Children = [balance, today, season, income, expenses] });
    }

    /// <summary>Money has moved while the page was open.</summary>
    public void ShowModel()
    {
        if (shown is not null && shown != UserManager.Instance.UserData!.money) PopulateData();
    }

    protected override void OnShown()
    {
        base.OnShown();
        PopulateData();
    }

    private void PopulateData()
    {
        if (isBusy) return;
        isBusy = true;
        NetworkController.Instance.GetFinancialRecords().Always(() => isBusy = false).Then(reply => Show(reply.FinancialData));
    }

    private void Show(FinancialData book)
    {
        shown = book.CurrentBalance;
        balance.Show(book.CurrentBalance, isChange: false, book.CurrentBalance < 0
            ? Localize("finance_debts")
            : Localize("finance_balance_before", Format(book.CurrentBalance - book.SeasonSummary)));
        today.Show(book.TodaySummary, isChange: true, InAndOut(book.TotalIncomeToday, book.TotalOutcomeToday));
        season.Show(book.SeasonSummary, isChange: true, InAndOut(book.TotalIncomeSeason, book.TotalOutcomeSeason));
        income.Show((book.TotalIncomeToday, book.TotalIncomeSeason),
            ("finance_tickets", book.TicketSaleToday + book.TraningRewardToday + book.SponsorshipToday,
                book.TicketSaleSeason + book.TraningRewardSeason + book.SponsorshipSeason),
            ("finance_prizes", book.CompetitivePrizeToday, book.CompetitivePrizeSeason),
            ("finance_transfers_out", book.TransferOutToday, book.TransferOutSeason),
            ("finance_investment", book.InvestmentToday + book.ManagerLevelToday, book.InvestmentSeason + book.ManagerLevelSeason));
        expenses.Show((book.TotalOutcomeToday, book.TotalOutcomeSeason),
            ("finance_wages", book.PlayerWageToday, book.PlayerWageSeason),
            ("finance_contracts", book.ContractFeeToday, book.ContractFeeSeason),
            ("finance_transfers_in", book.TransferInToday, book.TransferInSeason),
            ("finance_ground", book.GroundToday, book.GroundInSeason),
            ("finance_bonuses", book.WinBonusToday + book.AgencyFeesToday + book.AllianceDonationToday + book.AllianceItemGivenToday,
                book.WinBonusSeason + book.AgencyFeesSeason + book.AllianceDonationSeason + book.AllianceItemGivenSeason));
    }

    private static string InAndOut(decimal income, decimal outcome) => Localize("finance_in_and_out", Format(income), Format(outcome));

    private static string Format(decimal amount) => IconType.Money.Format(amount);
}
