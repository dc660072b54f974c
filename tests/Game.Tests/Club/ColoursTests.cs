using Quendrix.Engine.Input;
using Quendrix.Game.Club;
using Quendrix.Game.Club.Cabinet;
using Quendrix.Game.Club.Editors;
using Quendrix.Game.Club.Items;
using Quendrix.Game.Core;
using Quendrix.Game.Shops;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Server.Squad;

namespace Quendrix.Game.Tests.Club;

/// <summary>A manager gives his club other colours, and is stopped where he would regret it.</summary>
public sealed class ColoursTests
{
    private static ClubData Club => UserManager.Instance.ClubData!;

    private static int Tokens => UserManager.Instance.UserData!.goldCoin;

    [Fact]
    public void An_own_jersey_is_free_once_and_worn_everywhere_at_once()
    {
        using var game = Open(Page.ClubShop, "jerseys");
        var (before, id) = (Tokens, Club.ActiveJersey);
        game.Press("Design jersey");
        game.Press("Colours");
        game.Press("#e8743b", within: "first_colour");
        Assert.False(game.Find<ColorToggleNode>("#e8743b", within: "second_colour").Interactable);
        game.Press("Take it for free");
        PressTwice(game, "Take it for free", within: nameof(BuyJerseyPopup));
        game.WaitFor("Great!");
        game.Press("Great!");
        Assert.False(game.Shows<JerseyEditorPopup>());
        Assert.Equal((before, 2, "#e8743b"), (Tokens, Club.Jerseys.Count, Club.GetActiveJerseyData()!.TeamPrimaryColor));
        Assert.NotEqual(id, Club.ActiveJersey);

        IPageMenu.Current!.OpenPage(Page.Squad);
        game.WaitUntil(game.Shows<JerseyImage>);
        Assert.All(game.Stage.Nodes(includeHidden: false).OfType<JerseyImage>().Where(static image => image.Jersey is not null),
            static image => Assert.Equal(Club.ActiveJersey, image.Jersey!.ID));

        // The next one costs what its parts cost.
        IPageMenu.Current!.OpenPage(Page.ClubShop, "jerseys");
        game.WaitFor("Design jersey");
        game.Pass(1);
        game.Press("Design jersey");
        game.WaitFor("Buy");
        game.Press("Buy");
        game.Press("Buy", within: nameof(BuyJerseyPopup));
        game.WaitFor("Great!");
        Assert.Equal(before - 15, Tokens);
    }

    [Fact]
    public void Players_that_nobody_would_see_on_the_grass_cant_be_dressed()
    {
        using var game = Open(Page.ClubShop, "jerseys");
        game.Press("Design jersey");
        game.Press("Colours");
        game.Press("#7fb441", within: "first_colour");
        game.Press("#2e7d4f", within: "second_colour");
        Assert.True(game.Shows("see your players on the grass"));
        Assert.False(game.Find<TextButton>("Take it for free").Interactable);
        game.Press("#ffffff", within: "second_colour");
        Assert.True(game.Find<TextButton>("Take it for free").Interactable);
    }

    [Fact]
    public void What_is_too_dear_or_too_early_isnt_asked_for()
    {
        using var game = Open(Page.ClubShop, "emblem");
        var emblem = Club.ActiveEmblemID;
        game.Press("Sea Serpent");
        Assert.True(game.Shows("Manager Level: 1/5"));
        game.Press("Buy");
        Assert.True(game.Shows("tasks on the manager page"));
        game.Press("Cancel");

        UserManager.Instance.UserData!.goldCoin = 7;
        game.Press("Village Green");
        game.Press("Buy");
        Assert.True(IItemShop.Current is not null && UIManager.inst!.Popups.Count(static popup => popup.IsOpen) == 2, game.Reading);
        Assert.Equal((emblem, 1), (Club.ActiveEmblemID, Club.Emblems.Count));
    }

    [Fact]
    public void Gifts_are_opened_worn_and_thrown_away_and_what_was_paid_is_sold()
    {
        using var game = Open(Page.Club, "club_shelf");
        game.OnServer(static work => work.Tell(new FameGrown(Club.ID, Before: 0, Fame: 1500)));
        game.OnServer(static work => UserManager.Instance.ClubData = Model.Squad.SquadData.Clone(work.Get<ClubData>(Club.ID)));
        UserManager.Instance.TellChange();
        var (first, tokens) = (Club.ActiveJersey, Tokens);
        PressTwice(game, "Open gift");
        game.WaitFor("Great!");
        game.Press("Great!");
        Assert.Equal((1, 0, 1), (Club.GetJerseyOwnedById("F1"), Club.GiftItem.JerseyGift.Count, Club.GiftItem.EmblemGift.Count));

        OpenInventory();
        game.Press("City Colours");
        game.Press("Wear it", within: nameof(SelectJerseyPopup));
        game.WaitUntil(static () => Club.ActiveJersey == "F1");
        game.Pass(1);
        game.Press("City Colours");
        Assert.False(game.Shows("Remove"));
        game.Key(Key.Escape);
        game.Press(first);
        game.Press("Remove");
        game.Press("Remove", within: "RemovePopup");
        game.WaitUntil(() => !Club.Jerseys.ContainsKey(first));
        Assert.Equal(tokens, Tokens);

        // Two that are alike: one is worn, the other brings a token.
        Buy("Harbour");
        Buy("Harbour");
        OpenInventory();
        var spare = game.Stage.Nodes(includeHidden: false).OfType<InventoryTile>().Where(static tile => tile.Name == "R2").ElementAt(1);
        game.Press(spare);
        game.Press("Sell");
        PressTwice(game, "Sell now");
        game.WaitUntil(() => Tokens == tokens - 15);
        Assert.Equal((1, "R2"), (Club.GetJerseyOwnedById("R2"), Club.ActiveJersey));

        void OpenInventory()
        {
            IPageMenu.Current!.OpenPage(Page.Club, "club_inventory");
            game.WaitFor("Yours: ");
            game.Pass(1);
        }

        void Buy(string name)
        {
            IPageMenu.Current!.OpenPage(Page.ClubShop, "jerseys");
            game.WaitFor(name);
            game.Press(name);
            game.Press("Buy");
            game.WaitFor("Great!");
            game.Press("Great!");
            game.Pass(1);
        }
    }

    /// <summary>Of another request, while the button is down.</summary>
    [Theory]
    [InlineData(Page.ClubShop, "jerseys", "Harbour", "Buy")]
    [InlineData(Page.Club, "club_inventory", "Founders' jersey", "Additional actions")]
    public void An_answer_doesnt_take_away_what_is_being_pressed(string page, string subPage, string pressed, string opens)
    {
        using var game = Open(page, subPage);
        game.Grab(pressed);
        UserManager.Instance.TellChange();
        game.Frames(2);
        game.Release();
        game.WaitFor(opens);
    }

    private static TestGame Open(string page, string subPage)
    {
        var game = TestGame.LoggedIn();
        game.WaitUntil(static () => UserManager.Instance.EmblemAndJerseyPartsLoaded);
        IPageMenu.Current!.OpenPage(page, subPage);
        game.WaitUntil(() => IPageMenu.Current!.CurrentPage == page);
        game.Pass(1);
        return game;
    }

    private static void PressTwice(TestGame game, string button, string? within = null)
    {
        game.Hover(button, within);
        for (var i = 0; i < 2; i++)
        {
            game.Stage.Pointer.Press();
            game.Stage.Pointer.Release();
        }
        game.Frames(2);
    }

    [Fact]
    public void Neither_a_press_beside_a_design_nor_closing_the_window_nor_earning_tokens_for_it_throws_it_away()
    {
        using var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.Club);
        game.Press("Design jersey");
        game.Press("Surprise me");
        game.Pass(1);
        var design = game.Find<JerseyEditorPopup>().Design;
        game.Press(40, 700);
        game.Press("No");
        Assert.Equal(design, game.Find<JerseyEditorPopup>().Design);
        game.Stage.CloseWindow();
        game.Press("No");
        Assert.Equal((design, false), (game.Find<JerseyEditorPopup>().Design, game.Stage.IsQuitting));
        Purse.GetMore(UIManager.IconType.Token);
        game.Press(Localize("free_tokens"));
        game.Press("Go", within: Page.Cup);
        game.Press("No");
        game.Press("close", within: nameof(TokenPackPopup));
        Assert.Equal(design, game.Find<JerseyEditorPopup>().Design);
        game.Press(40, 700);
        game.Press("Yes");
        game.WaitUntil(() => !game.Shows<JerseyEditorPopup>());
    }
}
