using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Finance;
using Quendrix.Model.Fixtures;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Finance;

/// <summary>What a ticket for the league's matches costs, and what a win earns the players. Fans pay for no others.</summary>
internal sealed class FinanceTicketBonusContent : Element, IShowsModel
{
    private const CompetitiveType Played = CompetitiveType.League;

    private readonly Card card;
    private readonly Label stadium = new() { Style = Lettering.Heading };
    private readonly Label place = new() { Style = Lettering.Body with { Color = Ink.Soft } };
    private readonly TicketCurve curve = new();
    private readonly Stepper ticketPrice = new(MatchPrices.HighestTicket) { Name = "ticket_price" };
    private readonly BonusChoice winBonus = new();
    private readonly Label fans = new() { Style = Lettering.Strong };
    private readonly Meter seats = new(26);
    private readonly Amount takings = new(IconType.Money) { Style = Lettering.Title };
    private readonly Label comparison = new() { Style = Lettering.Note, Wraps = true };
    private GateForecast[] gates = [];
    private (int Ticket, int Bonus) stored;
    private bool isRecalled;

    public FinanceTicketBonusContent()
    {
        ticketPrice.Changed.Add(_ => ShowEdit());
        curve.Changed.Add(price =>
        {
            ticketPrice.Value = (int)price;
            ShowEdit();
        });
        winBonus.Changed.Add(_ => ShowEdit());
        Add(card = new Card
        {
            Place = Place.Inside(BaseContentCanvas.Room),
            Body =
            [
                StadiumPart(),
                new Element
                {
                    Grow = 1, Flow = new RowsFlow { Rows = [(700, 3)], HighRows = [(900, 1), (2, 1), (700, 1)] },
                    Children = [TicketPart(), new Panel { Width = 2, Fill = Surface.Line }, BonusPart()],
                },
            ],
            Foot =
            [
                new Label { Text = Localize("finance_unsaved"), Style = Lettering.Body with { Color = Ink.White } }, new Gap(),
                new TextButton(Localize("cancel"), SetData) { Weight = ButtonWeight.Outlined }, new TextButton(Localize("save"), Confirm),
            ],
            FootFill = Surface.DarkFoot,
        });
    }

    private static ClubData Club => UserManager.Instance.ClubData!;

    private (int Ticket, int Bonus) Edited => (ticketPrice.Value, winBonus.Value);

    private bool HasChanges => Edited != stored;

    /// <summary>What the manager has changed and not saved stays.</summary>
    public void ShowModel()
    {
        if (!HasChanges) SetData();
    }

    /// <summary>The page is left. What the manager has changed is still there when he returns.</summary>
    public void LetGo()
    {
        if (IPageMenu.Current is { } menu && menu.StayOnPage == AskBeforeLeaving) menu.StayOnPage = null;
    }

    protected override void OnShown()
    {
        base.OnShown();
        if (HasChanges) ShowEdit();
        else SetData();
        LookAhead();
    }

    private Panel StadiumPart() => new()
    {
        Fill = Surface.Head, Height = 108, Flow = new RowFlow { Spacing = 20, Padding = new Insets(40, 0) },
        Children =
        [
            new Image { Width = 64, Height = 64, SpriteName = "ground" },
            new Column(2) { Width = 0, Grow = 1, Children = [stadium, place] },
            new Label { Text = Localize("League"), Style = Lettering.Strong with { Color = Ink.Green } },
        ],
    };

    private Column TicketPart() => new(16, new Insets(40, 28))
    {
        Grow = 1.6f, Width = 0,
        Children =
        [
            new Row(24) { Children = [new Label { Text = Localize("ticket_price"), Style = Lettering.Heading, Grow = 1, Width = 0 }, ticketPrice] },
            curve,
            new Row(20)
            {
                Children = [new Label { Text = Localize("ticket_next_home"), Style = Lettering.Body with { Color = Ink.Soft }, Grow = 1, Width = 0 }, takings],
            },
            seats, fans, comparison,
        ],
    };

    private Column BonusPart() => new(16, new Insets(40, 28))
    {
        Grow = 1, Width = 0,
        Children =
        [
            new Row { Height = 76, Children = [new Label { Text = Localize("win_bonus"), Style = Lettering.Heading }] },
            winBonus, new Label { Text = Localize("win_bonus_hint"), Style = Lettering.Note, Wraps = true },
        ],
    };

    /// <summary>The server knows how many would come at each price.</summary>
    private void LookAhead() => NetworkController.Instance.GetFinancialRecords().Quietly().Then(reply =>
    {
        gates = reply.Gates;
        ShowEdit();
    });

    private void SetData()
    {
        stored = (Club.TicketPrice.GetValueOrDefault(Played), Club.WinBonus.GetValueOrDefault(Played));
        (ticketPrice.Value, winBonus.Value) = isRecalled ? stored : UnsavedPrices.Recall() ?? stored;
        isRecalled = true;
        (stadium.Text, place.Text) = (Club.StadiumName, $"{Club.City}, {NationNames.Find(Club.Country)}");
        ShowEdit();
    }

    private void ShowEdit()
    {
        card.HasFoot = HasChanges;
        FollowChanges();
        curve.Show(gates, ticketPrice.Value, stored.Ticket);
        if (gates.ElementAtOrDefault(ticketPrice.Value) is not { Fans: >= 0 } gate || gates.Length == 0) return;
        takings.Number = gate.Cash;
        seats.Value = (float)gate.Fans / Math.Max(1, Club.StadiumCapacity);
        fans.Text = Describe(gate);
        comparison.Text = Compare(gate.Cash - gates[stored.Ticket].Cash);
    }

    /// <summary>The forecast can come when the page is left already. Then nobody is kept there.</summary>
    private void FollowChanges()
    {
        if (!HasChanges)
        {
            LetGo();
            UnsavedPrices.Forget();
            return;
        }
        UnsavedPrices.Keep(Edited.Ticket, Edited.Bonus);
        if (IsShown && IPageMenu.Current is { } menu) menu.StayOnPage = AskBeforeLeaving;
    }

    /// <summary>Also what keeps others away, so that the manager knows what to build.</summary>
    private static string Describe(GateForecast gate)
    {
        var seats = $"{Club.StadiumCapacity:N0}";
        if (gate.Fans >= Club.StadiumCapacity) return Localize("ticket_sold_out", $"{gate.Wanted:N0}", seats);
        return gate.Wanted > gate.Fans
            ? Localize("ticket_parking", $"{gate.Fans:N0}", seats, $"{gate.Wanted - gate.Fans:N0}")
            : Localize("ticket_fans", $"{gate.Fans:N0}", seats);
    }

    private string Compare(decimal gain) => (Edited.Ticket == stored.Ticket, gain) switch
    {
        (true, _) => Localize("ticket_hint"),
        (_, > 0) => Localize("ticket_more", IconType.Money.Format(gain)),
        (_, < 0) => Localize("ticket_less", IconType.Money.Format(-gain)),
        _ => Localize("ticket_same"),
    };

    /// <summary>What can't be saved now holds nobody back, nor is a match kept waiting: the prices are still there when he returns.</summary>
    private void AskBeforeLeaving(Action leave) => UserManager.Instance.AskLeagueStatus(status =>
    {
        if (status == LeagueStatus.LeagueReady && !MatchDataManager.Instance.IsMatchLive) AskToSave(leave);
        else leave();
    });

    private void AskToSave(Action leave) => UIManager.inst!.Show(new ConfirmPopup(
        Localize("prices_changed_title"), Localize("prices_changed_text"), answer =>
        {
            if (answer == ConfirmPopup.Result.Confirm) Save(Edited, leave);
            if (answer != ConfirmPopup.Result.Cancel) return;
            SetData();
            leave();
        }, (Localize("do_not_save"), Localize("save"))));

    private void Confirm() => UserManager.Instance.AskLeagueStatus(status =>
    {
        if (status == LeagueStatus.LeagueReady) Save(Edited);
        else IPageMenu.Current?.ShowBackDropPopup(Localize("prices_in_season"));
    });

    /// <summary>The club keeps its prices until the server has taken the new ones.</summary>
    private void Save((int Ticket, int Bonus) prices, Action? saved = null) => NetworkController.Instance
        .SetTicketPrice(
            new Dictionary<CompetitiveType, int>(Club.TicketPrice) { [Played] = prices.Ticket },
            new Dictionary<CompetitiveType, int>(Club.WinBonus) { [Played] = prices.Bonus })
        .WithLoader()
        .Then(_ =>
        {
            SetData();
            IPageMenu.Current?.ShowBackDropPopup(Localize("ticket_saved"));
            saved?.Invoke();
        });
}
