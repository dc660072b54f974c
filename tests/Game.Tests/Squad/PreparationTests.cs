using Quendrix.Engine.Input;
using Quendrix.Game.Core;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Services;
using Quendrix.Game.Shops;
using Quendrix.Game.Squad;
using Quendrix.Game.Squad.LineUp;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Players;

namespace Quendrix.Game.Tests.Squad;

/// <summary>A manager looks how well his squad is prepared, and helps it.</summary>
public sealed class PreparationTests
{
    private static UserData User => UserManager.Instance.UserData!;

    private static IEnumerable<PlayerData> Team => UserManager.Instance.SquadData.LineUpAndSubstitutes;

    [Fact]
    public void Packs_move_players_counters_and_bar_together()
    {
        using var game = PreparationGame.Open();
        Assert.Equal("63%", game.Level());
        game.Press("info");

        Use("Heal");
        Assert.Equal(("93%", 1), (game.Level(), User.healthPacks));
        Assert.DoesNotContain(Team, static player => player.InjuryID != 0);
        Use("Rest fully");
        Assert.Equal(("98%", 8), (game.Level(), User.recoveryPacks));
        Assert.All(Team, static player => Assert.Equal(100, player.ConditionInt));
        Use("Cheer up");
        Assert.Equal(("100%", 11), (game.Level(), User.moralePacks));

        game.Picture("preparation-full");
        Assert.True(game.Shows("ready for the match"));
        Assert.Equal(["1", "11", "8"], PreparationGame.Counters());

        void Use(string help)
        {
            game.Press(help);
            game.Press("Cancel");
            game.Press(help);
            game.Press("Confirm");
        }
    }

    [Fact]
    public void A_new_manager_can_prepare_his_team_for_its_first_match()
    {
        using var game = TestGame.LoggedIn();
        game.WaitUntil(game.Shows<PreparationGroup>);
        game.Press("info");
        game.Press("Cheer up");
        game.Press("Confirm");
        Assert.True(game.Shows("ready for the match"));
    }

    [Fact]
    public void Without_enough_packs_nothing_is_asked_of_the_server()
    {
        using var game = PreparationGame.Open();
        game.ChangeTeam(static (player, _) => player.Condition = 60);
        game.Press("info");
        game.Press("Rest fully");
        game.Picture("preparation-no-packs");
        Assert.True(game.Shows<ItemPackPopup>() && game.Shows("You need 40 more"));
        Assert.False(game.Shows("Confirm"));
    }

    [Fact]
    public void A_refusing_server_changes_nothing()
    {
        using var game = PreparationGame.Open();
        game.ChangeUser(static user => user.recoveryPacks = 0);
        game.Press("info");
        game.Press("Rest fully");
        game.Press("Confirm");
        Assert.True(game.Shows("doesn't have enough packs"));
        game.Press("OK");
        Assert.Equal(("63%", 20), (game.Level(), User.recoveryPacks));
        game.Press("Cancel");
        Assert.True(game.Shows("Players to rest: 4"));

        // It can be tried again, down to the last pack.
        game.ChangeUser(static user => user.recoveryPacks = 12);
        User.recoveryPacks = 12;
        game.Press("Rest fully");
        game.Press("Confirm");
        Assert.Equal(("68%", 0), (game.Level(), User.recoveryPacks));
    }

    [Theory]
    [InlineData("Rest fully", "Confirm")]
    [InlineData("Rest a little", null)]
    public void Shortly_before_a_match_the_squad_stays_as_it_is(string help, string? confirm)
    {
        using var game = PreparationGame.Open();
        game.GoToMatch(minutes: -1);
        game.Press("info");
        game.Press(help);
        if (confirm is not null) game.Press(confirm);
        game.Picture("preparation-locked");
        Assert.True(game.Shows("until the match is over"));
        Assert.Equal(("63%", 20), (game.Level(), User.recoveryPacks));
    }

    [Fact]
    public void Videos_help_a_little()
    {
        using var game = PreparationGame.Open();
        game.ChangeTeam(static (player, _) => (player.Condition, player.Morale) = (0, 0));
        game.Press("info");
        foreach (var help in new[] { "Rest a little", "Cheer up a little" })
        {
            game.Press(help);
            game.Pass(2);
            game.ChangeUser(static user => user.NextVideo = default);
            User.NextVideo = default;
            game.Press("info");
        }
        Assert.All(Team, static player => Assert.Equal((10, 10), (player.ConditionInt, player.Morale)));
        Assert.Contains(nameof(AnalyticEventID.Ads_Preparation_Bar_Condition), File.ReadAllText(Path.Combine(game.Folder, "analytics.txt")));
    }

    [Fact]
    public void Who_finds_no_video_is_told()
    {
        using var game = PreparationGame.Open();
        game.Press("info");
        GameServices.Instance.RewardedVideos = new NoVideos();
        game.Press("Rest a little");
        Assert.True(game.Shows("There is no video"));
        Assert.Equal("63%", game.Level());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_presses_twice_is_asked_but_has_not_answered(bool byKeys)
    {
        using var game = PreparationGame.Open();
        game.Press("info");
        game.Hover("12", within: nameof(PreparationPopup));
        if (byKeys) game.Stage.Keyboard.FocusByKeys(game.Find<TextButton>("Rest fully"));
        for (var i = 0; i < 2; i++)
        {
            if (byKeys) game.Stage.Keyboard.Press(new KeyPress(Key.Enter));
            else game.Stage.Pointer.Press();
            game.Frames(3);
            game.Stage.Pointer.Release();
            game.Frames(3);
        }
        game.Pass(1);
        Assert.True(game.Shows("Confirm"));
        Assert.Equal(20, User.recoveryPacks);
    }

    [Fact]
    public void A_missing_order_leads_to_the_squad_page_and_comes_before_morale()
    {
        using var game = PreparationGame.Open();
        UserManager.Instance.SquadData.Batters.RemoveAt(0);
        UserManager.Instance.TellChange();
        game.Press("info");
        Assert.Equal((true, false, "53%"), (game.Shows("order isn't complete"), game.Shows("Players to cheer up"), game.Level()));
        game.Press("Set the orders");
        Assert.Equal((Page.Squad, false), (TopMenu.Instance!.Menu.CurrentPage, game.Shows<PreparationPopup>()));
        Assert.Equal((int)LineUpTab.Batters, game.Find<Tabs>("Batting order").Chosen);
    }

    [Fact]
    public void It_closes_by_a_press_outside_and_by_Escape()
    {
        using var game = PreparationGame.Open();
        game.Press("info");
        game.Press(1500, 900);
        Assert.False(game.Shows<PreparationPopup>());
        game.Press("info");
        game.Press("Players to rest: 4");
        game.Key(Key.Escape);
        Assert.False(game.Shows<PreparationPopup>() || game.Shows("Quit"));
    }

    [Theory]
    [InlineData("EN", "Rest fully")]
    [InlineData("TH", "พักเต็มที่")]
    public void Bar_and_popup_hold_their_texts(string language, string help)
    {
        using var game = PreparationGame.Open(language);
        Look("preparation");
        game.Press("info");
        Look("preparation-popup");
        game.Press(help);
        Look("preparation-question");
        game.Resize(1440, 1080);
        Look("preparation-narrow");

        void Look(string name)
        {
            game.Picture($"{name}-{language}");
            Assert.Empty(game.CutTexts);
        }
    }

    private sealed class NoVideos : IRewardedVideos
    {
        public bool IsAvailable(string placement) => false;

        public void Show(string placement, Action<bool> closed) => throw new InvalidOperationException("There is none.");
    }
}
