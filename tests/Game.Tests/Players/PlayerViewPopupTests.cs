using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Players;
using Quendrix.Game.Players.Profile;
using Quendrix.Game.Services;
using Quendrix.Game.Shops;
using Quendrix.Game.Tests.Squad;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;

namespace Quendrix.Game.Tests.Players;

/// <summary>What a manager does with the card of a player.</summary>
public sealed class PlayerViewPopupTests
{
    private static UserData User => UserManager.Instance.UserData!;

    private static SquadData Squad => UserManager.Instance.SquadData;

    [Fact]
    public void A_sold_player_leaves_for_the_price_in_the_question()
    {
        using var game = TestGame.LoggedIn();
        var (player, cash) = (Squad.Players.Find(static player => player.ContractDurationWithAge > 1)!, User.money);
        Open(game, player);
        game.Press("Sell");
        game.Picture("player-sell-question");
        Assert.True(game.Shows(player.SellingPrice.FormatNumberToMillions(isPositiveOnly: false)));
        game.Press("No");
        game.Press("Sell");
        game.DoubleClick(game.Find<TextButton>("Yes"));
        game.Pass(1);

        game.WaitUntil(() => !game.Shows<PlayerViewPopup>());
        Assert.True(game.Shows("has left the club"));
        Assert.Equal((cash + player.SellingPrice, 19), (User.money, Squad.Players.Count));
        Assert.Empty(ValidationUtil.CheckSquad(Squad));
    }

    [Fact]
    public void A_contract_is_renewed_while_the_card_stays_open()
    {
        using var game = TestGame.LoggedIn();
        game.ChangeTeam(static (player, _) => player.ContractDuration = 1);
        var player = Squad.LineUpPlayers.First(static player => player.Age < player.RetireAge);
        var cash = User.money;
        IPageMenu.Current!.OpenPage(Page.Squad);
        game.WaitUntil(static () => IPageMenu.Current!.CurrentPage == Page.Squad);
        Open(game, player);
        Assert.True(game.Shows("unless you renew"));
        Assert.True(game.Shows("Last season"));
        game.Press("Renew");
        game.Press("Yes");
        game.WaitFor("3 seasons");
        Assert.Equal(cash - player.ContractRenewCost, User.money);
        Assert.False(game.Shows("Renew"));
    }

    [Theory]
    [InlineData("EN", 1920, 1080)]
    [InlineData("TH", 1024, 768)]
    public void Who_owes_money_reads_how_to_get_out_of_it_and_does(string language, int width, int height)
    {
        using var game = TestGame.LoggedIn();
        LocalizationManager.Instance.SetLanguage(language);
        game.Resize(width, height);
        game.ChangeUser(static user => user.money = -40);
        User.money = -40;
        game.ChangeTeam(static (player, _) => player.ContractDuration = 1);
        var ending = Squad.LineUpPlayers.First(static player => player.Age < player.RetireAge);
        Open(game, ending);
        game.Press(Localize("renew"));
        game.Pass(1);
        game.Picture($"debts-{language}");
        Assert.True(game.Shows(Localize("error_debts")));
        Assert.Empty(game.CutTexts);
        game.Press(Localize("ok"));
        UIManager.inst!.DespawnAllPopup();
        game.Pass(1);
        Assert.Equal((-40, 1), (User.money, ending.ContractDuration));

        LocalizationManager.Instance.SetLanguage("EN");
        game.ChangeTeam(static (player, _) => player.ContractDuration = 3);
        Sell(game, Squad.Players.MaxBy(static player => player.SellingPrice)!);
        Assert.True(User.money > 0);
    }

    /// <summary>Each with all that the manager should know before he decides.</summary>
    [Theory]
    [InlineData("EN", 1920, 1080)]
    [InlineData("TH", 1024, 768)]
    public void A_contract_says_how_long_it_runs_and_what_speaks_against_a_sale(string language, int width, int height)
    {
        using var game = TestGame.LoggedIn();
        while (Squad.Players.Count > 16) Sell(game, Squad.Players[0]);
        LocalizationManager.Instance.SetLanguage(language);
        game.Resize(width, height);
        game.ChangeTeam(static (player, index) =>
        {
            (player.Age, player.ContractDuration) = (index == 0 ? player.RetireAge : player.RetireAge - 1, index == 1 ? 1 : 3);
            if (index == 2) player.NewContractUntil = DataManager.Instance.ServerTime.AddDays(20);
        });
        var team = Squad.LineUpAndSubstitutes.Take(3).ToList();
        Look(team[0], "minimum_squad_reached", "player_retire_this", "retires");
        Look(team[1], "minimum_squad_reached", "contract_ends", "last_season");
        Look(team[2], "minimum_squad_reached");
        Open(game, team[1]);
        game.Press(Localize("renew"));
        game.WaitFor(Localize("renew_message_last", team[1].ContractRenewCost.FormatNumberToMillions(isPositiveOnly: false)));

        void Look(PlayerData player, params string[] texts)
        {
            Open(game, player);
            game.Press(Localize("contract"), within: "OwnPlayer");
            game.Pass(1);
            game.Picture($"player-contract-{team.IndexOf(player)}-{language}");
            foreach (var text in texts) Assert.True(game.Shows(Localize(text)), text);
            Assert.Empty(game.CutTexts);
            var page = game.Find<PlayerViewContractContent>();
            Assert.All(page.All<Remark>(), remark => Assert.True(remark.WorldRect.Y > page.WorldRect.Y, "The foot covers what he should know."));
            UIManager.inst!.DespawnAllPopup();
            game.Pass(1);
        }
    }

    [Fact]
    public void Who_cant_be_spared_cant_be_sold()
    {
        using var game = TestGame.LoggedIn();
        while (Squad.Players.Count > 16) Sell(game, Squad.Players[0]);
        Open(game, Squad.Players[0]);
        var sell = game.Find<PlayerDeals>().All<TextButton>(includeHidden: false).Single(static button => button.Text is "Sell" or "Let go");
        Assert.False(sell.Interactable);
        game.Hover(sell);
        game.WaitFor("needs all of its players");
    }

    [Fact]
    public void Packs_are_tried_out_before_they_are_used()
    {
        using var game = TestGame.LoggedIn();
        game.ChangeTeam(static (player, _) => (player.Condition, player.Morale) = (72, 50));
        Open(game, Squad.LineUpPlayers.First());
        var (condition, morale) = (Meter(game, 0), Meter(game, 1));
        for (var i = 0; i < 2; i++) Step(game, condition, "plus");
        Step(game, morale, "plus");
        Step(game, condition, "minus");
        game.WaitUntil(() => game.Shows("82") && game.Shows("80"));
        game.Picture("player-packs");
        game.Press("Use packs");
        game.WaitUntil(static () => User.moralePacks == 14);
        Assert.Equal((19, 82, 70), (User.recoveryPacks, Squad.LineUpPlayers.First().ConditionInt, Squad.LineUpPlayers.First().Morale));
        Assert.False(game.Shows("Use packs"));
        game.Press("Train");
        game.WaitUntil(() => IPageMenu.Current!.CurrentPage == Page.Training && !game.Shows<PlayerViewPopup>());
    }

    /// <summary>News comes every minute, and the whole squad every few hours.</summary>
    [Fact]
    public void What_is_picked_on_a_card_outlasts_the_news()
    {
        using var game = TestGame.LoggedIn();
        game.ChangeTeam(static (player, _) => (player.Condition, player.SpecialityID) = (60, Guid.Empty));
        Open(game, Squad.LineUpPlayers.First(static player => player.Role == "BL"));
        for (var i = 0; i < 2; i++) Step(game, Meter(game, 0), "plus");
        game.Press("Training", within: "Tabs");
        game.Press("Catcher");
        game.ChangeTeam(static (player, _) => player.Condition = 72);
        Assert.True(game.Find<TextButton>("Start learning", within: "specialty").Interactable);
        game.Press("Overview", within: "Tabs");
        game.WaitUntil(() => game.Shows("92") && game.Shows("Use packs"));
        game.ChangeTeam(static (player, _) => player.Condition = 100);
        game.WaitUntil(() => !game.Shows("Use packs"));
    }

    [Fact]
    public void Who_leaves_under_the_pointer_cant_be_changed_any_more()
    {
        using var game = TestGame.LoggedIn();
        var player = Squad.Players.Find(static player => player.ContractDurationWithAge > 1)!;
        foreach (var button in new[] { "edit", "Sell" })
        {
            Open(game, player);
            game.Grab(button);
            game.OnServer(work => work.Get<SquadData>(UserManager.Instance.ClubData!.ID).RemovePlayer(player.ID));
            game.ChangeTeam(static (_, _) => { });
            game.Release();
            game.Pass(0.5f);
            Assert.False(game.Shows<EditPlayerPopup>() || game.Shows("Yes"));
            game.Find<PlayerViewPopup>().Dismiss();
            game.Pass(1);
            player = Squad.Players.Find(static player => player.ContractDurationWithAge > 1)!;
        }
    }

    [Fact]
    public void Who_has_no_packs_left_is_led_to_more()
    {
        using var game = TestGame.LoggedIn();
        User.recoveryPacks = 0;
        game.ChangeTeam(static (player, _) => player.Condition = 40);
        Open(game, Squad.LineUpPlayers.First());
        Step(game, Meter(game, 0), "plus");
        game.Press("Use packs");
        Assert.True(game.Shows<ItemPackPopup>() && game.Shows("You need 1 more"));
    }

    [Fact]
    public void A_player_who_is_celebrated_can_get_another_name_and_can_go()
    {
        using var game = TestGame.LoggedIn();
        var player = Squad.Players.Find(static player => player.ContractDurationWithAge > 1)!;
        UIManager.inst!.Show(new PlayerUpgradePopup(player));
        game.Pass(0.25f);
        game.Picture("player-star-before");
        game.Pass(0.5f);
        game.Picture("player-star-after");
        game.Press("Show player");
        game.WaitUntil(game.Shows<PlayerViewPopup>);
        game.Press("edit");
        Fill(game, "Last name", "Renamed");
        game.Press("Confirm");
        game.WaitUntil(() => !game.Shows<EditPlayerPopup>());
        Assert.Contains(game.Find<PlayerUpgradePopup>().All<Label>(), static label => label.Text.EndsWith("Renamed", StringComparison.Ordinal));
        game.Press("Sell");
        game.Press("Yes");
        game.WaitUntil(() => !game.Shows<PlayerUpgradePopup>());
    }

    [Fact]
    public void A_name_costs_tokens_and_a_number_nothing()
    {
        using var game = TestGame.LoggedIn();
        var (player, other) = (Squad.Players[0], Squad.Players[1]);
        var free = Enumerable.Range(10, 80).First(static number => !Squad.TryToFindPlayerUsingShirtNumber(number, out _));
        Open(game, player);
        game.Press("edit");
        Fill(game, "Shirt number", $"{other.ShirtNumber}");
        Assert.True(game.Shows("wears this number"));
        Fill(game, "Shirt number", $"{free}");
        Fill(game, "Last name", "<b>Bold</b>");
        game.Picture("player-edit");
        game.Press("Confirm");
        game.WaitUntil(() => !game.Shows<EditPlayerPopup>());
        Assert.Equal(("bBoldb", free, 55), (Squad.Players[0].LastName, Squad.Players[0].ShirtNumber, User.goldCoin));
        Assert.True(game.Shows("bBoldb"));
    }

    [Fact]
    public void A_player_learns_a_speciality_pauses_and_goes_on()
    {
        using var game = TestGame.LoggedIn();
        var player = Squad.Players.Find(static player => player is { Role: "BL", HasSpeciality: false })!;
        Open(game, player);
        game.Press("Training", within: "Tabs");
        game.Press("Catcher");
        game.Press("Start learning", within: "specialty");
        game.WaitFor("Learns: Catcher");
        Assert.True(game.Shows("one thing at a time"));
        game.Picture("player-learning");
        game.Press("Pause");
        game.Press("Yes");
        game.WaitFor("Paused: Catcher");
        game.Press("Go on");
        game.Press("Yes");
        game.WaitFor("Learns: Catcher");
        Assert.True(Squad.GetPlayerData(player.ID)!.IsTrainingSpeciality);
        Assert.Contains(nameof(AnalyticEventID.Train_a_Special_Ability), File.ReadAllText(Path.Combine(game.Folder, "analytics.txt")));
    }

    [Fact]
    public void A_player_of_another_club_has_a_card_without_buttons()
    {
        using var game = TestGame.LoggedIn();
        var (club, id) = (Guid.Empty, Guid.Empty);
        game.OnServer(work =>
        {
            club = work.Look<Server.World.League>(UserManager.Instance.ClubData!.LeagueID).Bots[0];
            id = work.Look<SquadData>(club).Players[0].ID;
        });
        PlayerViewPopup.Open(id, club);
        game.WaitUntil(game.Shows<PlayerViewPopup>);
        game.Pass(0.5f);
        game.Picture("player-opponent");
        Assert.False(game.Shows("Sell") || game.Shows("Renew") || game.Shows("Train"));
        game.Find<PlayerViewPopup>().Dismiss();
        game.Pass(1);

        PlayerViewPopup.Open(Guid.NewGuid(), club);
        game.WaitFor("isn't there any more");
        Assert.False(game.Shows<PlayerViewPopup>());
    }

    private static void Open(TestGame game, PlayerData player)
    {
        PlayerViewPopup.Open(player);
        game.WaitUntil(game.Shows<PlayerViewPopup>);
        game.Pass(0.5f);
    }

    private static void Sell(TestGame game, PlayerData player)
    {
        var count = Squad.Players.Count;
        Open(game, player);
        game.Press("Sell");
        game.Press("Yes");
        game.WaitUntil(() => Squad.Players.Count < count);
        game.Pass(1);
    }

    private static StateMeter Meter(TestGame game, int line) => game.Find<PlayerViewPopup>().All<StateMeter>().ElementAt(line);

    private static void Step(TestGame game, StateMeter meter, string button)
    {
        meter.All<Quendrix.Game.Ui.Style.IconButton>().First(found => found.Name == button).Click();
        game.Pass(0.1f);
    }

    private static void Fill(TestGame game, string field, string text)
    {
        var input = game.Find<EditPlayerPopup>().All<Quendrix.Game.Ui.Style.Field>()
            .First(found => found.All<Quendrix.Engine.Text.Label>().First().Text == field)
            .First<Quendrix.Engine.Text.InputField>()!;
        input.Text = "";
        game.Press(input);
        game.Type(text);
        game.Pass(0.2f);
    }
}
