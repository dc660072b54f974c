using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Net;
using Quendrix.Game.Reports.Popup;
using Quendrix.Game.Rewards.Levels;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Rewards;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Rewards;
using Quendrix.Server.Finance;
using Quendrix.Server.Training;

namespace Quendrix.Game.Tests.Rewards;

public sealed class ManagerPageTests
{
    private static ClubData Club => UserManager.Instance.ClubData!;

    /// <summary>He has trained twice, and lacks 8 points to the next level.</summary>
    [Theory]
    [InlineData("EN", 1920, 1080)]
    [InlineData("TH", 1920, 1080)]
    [InlineData("EN", 1024, 768)]
    public void A_claimed_task_leads_to_the_next_level(string language, int width, int height)
    {
        using var game = TestGame.LoggedIn();
        LocalizationManager.Instance.SetLanguage(language);
        game.Resize(width, height);
        var club = Club.ID;
        game.OnServer(work =>
        {
            new Purse(work, work.ManagerOf(club)!).Receive(Income.Ground, new Goods { Xp = 142 });
            for (var i = 0; i < 2; i++) work.Tell(new TrainingHeld(club, 3));
        });
        IPageMenu.Current!.OpenPage(Page.Manager);
        game.WaitFor(Localize("LevelUp", 2));
        Look("manager");

        var tokens = UserManager.Instance.UserData!.goldCoin;
        Claim();
        Look("manager-reward");
        Claim();
        game.WaitUntil(game.Shows<ManagerLevelUpPopup>);
        game.Pass(2.5f);
        Look("manager-level-up");
        Assert.Equal((2, 2), (Club.ManagerLevel, Club.ManagerXp));
        game.Press(Localize("ok"));
        game.Pass(8);
        Look("manager-after");
        Assert.Equal(tokens + 5, UserManager.Instance.UserData.goldCoin);
        Assert.True(game.Shows($"{tokens + 5}") && !game.Shows<RewardPopup>());

        void Claim() => game.Press(Localize("claim"), within: nameof(NextTask));

        void Look(string name)
        {
            game.Pass(0.5f);
            game.Picture($"{name}-{language}-{width}");
            Assert.Empty(game.CutTexts);
        }
    }

    [Fact]
    public void A_double_click_claims_and_doesnt_lead_to_the_next_task()
    {
        using var game = TestGame.LoggedIn();
        NetworkController.Instance.VisitClub();
        IPageMenu.Current!.OpenPage(Page.Manager);
        game.WaitFor(Localize("claim"));
        game.DoubleClick(game.Find<TextButton>(Localize("claim"), within: nameof(NextTask)), between: 0.3f);
        game.Pass(1);
        game.WaitForAnswers();
        Assert.Equal(Page.Manager, IPageMenu.Current.CurrentPage);
    }

    [Fact]
    public void A_task_to_raise_a_building_leads_to_that_building()
    {
        using var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.Manager);
        game.WaitFor("Stadium to level 2");
        game.Press(game.Stage.Nodes(includeHidden: false).OfType<ManagerTaskItem>()
            .Single(static task => task.All<Label>().Any(static label => label.Text == "Stadium to level 2")).First<TextButton>(includeHidden: false)!);
        game.WaitFor("Build level 2");
    }

    [Fact]
    public void A_finished_task_stays_marked_until_its_reward_is_claimed()
    {
        using var game = TestGame.LoggedIn();
        game.WaitUntil(static () => UserManager.Instance.UnclaimedRewardNum is not null);
        var (club, waiting) = (Club.ID, UserManager.Instance.UnclaimedRewardNum);
        game.OnServer(work => work.Tell(new TrainingHeld(club, 3)));
        for (var i = 0; i < 2; i++)
        {
            NetworkController.Instance.GetNews();
            game.WaitForAnswers();
        }
        Assert.Equal(waiting + 1, UserManager.Instance.UnclaimedRewardNum);
    }

    [Fact]
    public void A_reward_of_yesterday_is_told_from_todays_task()
    {
        using var yesterday = TestGame.LoggedIn();
        var club = Club.ID;
        for (var i = 0; i < 2; i++) yesterday.OnServer(work => work.Tell(new TrainingHeld(club, 3)));
        yesterday.Clock.Advance(TimeSpan.FromDays(1));
        using var game = yesterday.StartAgain();
        game.PlayUntil(LoadSceneManager.HOME);
        game.Pass(4);
        IPageMenu.Current!.OpenPage(Page.Manager);
        game.WaitFor("Today");
        game.WaitFor("Hold a training session (earlier day)");
        game.Resize(1024, 768);
        game.Picture("manager-earlier");
        Assert.Empty(game.CutTexts);
        Assert.Single(game.Stage.Nodes(includeHidden: false).OfType<Label>(), static label => label.Text == "Hold a training session");
    }

    [Fact]
    public void Who_comes_when_his_match_is_over_is_led_to_its_report()
    {
        using var today = TestGame.LoggedIn();
        today.Clock.Advance(TimeSpan.FromHours(8));
        using var game = today.StartAgain();
        game.PlayUntil(LoadSceneManager.HOME);
        game.Pass(4);
        IPageMenu.Current!.OpenPage(Page.Manager);
        game.WaitFor("read its report");
        var waiting = UserManager.Instance.UnclaimedRewardNum;
        game.Press(FindTask().First<TextButton>(includeHidden: false)!);
        game.WaitFor("Report");
        game.Press("Report");
        game.WaitForAnswers();
        Assert.Equal(waiting + 1, UserManager.Instance.UnclaimedRewardNum);
        game.Find<MatchReportNewPopup>().Dismiss();
        game.Resize(1024, 768);
        foreach (var language in LocalizationManager.LanguageList.Keys)
        {
            LocalizationManager.Instance.SetLanguage(language);
            IPageMenu.Current.OpenPage(Page.Manager);
            game.WaitFor(Localize("task_done"));
            game.Pass(0.5f);
            game.Picture($"manager-match-{language}");
            Assert.Empty(game.CutTexts);
        }

        ManagerTaskItem FindTask() => game.Stage.Nodes(includeHidden: false).OfType<ManagerTaskItem>()
            .Single(static task => task.All<Label>().Any(static label => label.Text.Contains("read its report", StringComparison.Ordinal)));
    }

    [Fact]
    public void A_level_is_celebrated_once_also_if_the_game_ended_before()
    {
        using var first = TestGame.LoggedIn();
        var club = Club.ID;
        first.OnServer(work => new Purse(work, work.ManagerOf(club)!).Receive(Income.Ground, new Goods { Xp = 150 }));
        NetworkController.Instance.GetNews();
        first.WaitForAnswers();
        Assert.Equal([2], UserManager.Instance.LevelRewards.Keys);
        // The server repeats it while the game's word of the celebration is on its way.
        UserManager.Instance.LevelRewards.Clear();
        UserManager.Instance.CelebratedLevel = 2;
        NetworkController.Instance.GetUnclaimedManagerLevelRewardNum();
        first.WaitForAnswers();
        Assert.Empty(UserManager.Instance.LevelRewards);

        using var second = first.StartAgain();
        second.PlayUntil(LoadSceneManager.HOME);
        second.Pass(3);
        second.ComeHome();
        second.WaitUntil(second.Shows<ManagerLevelUpPopup>);
        second.Press("OK");
        second.WaitForAnswers();

        using var third = second.StartAgain();
        third.PlayUntil(LoadSceneManager.HOME);
        third.Pass(3);
        third.ComeHome();
        third.Pass(3);
        Assert.False(third.Shows<ManagerLevelUpPopup>());
    }

    [Theory]
    [InlineData(9, true)]
    [InlineData(10, false)]
    public void Who_may_not_build_now_is_reminded_of_it_until_all_is_built(int level, bool isReminded)
    {
        using var game = TestGame.LoggedIn();
        var club = Club.ID;
        game.OnServer(work => Raise(work.Get<ClubData>(club)));
        Raise(Club);
        IPageMenu.Current!.OpenPage(Page.Manager);
        game.WaitFor("Reach level 2");
        Assert.Equal(isReminded, game.Shows("Build more and earn more"));

        void Raise(ClubData club)
        {
            foreach (var facility in club.Ground.Keys.ToList()) club.Ground[facility] = level;
        }
    }

    [Fact]
    public void A_manager_chooses_what_he_is_called()
    {
        using var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.Manager);
        game.WaitFor("Today");
        game.Press("edit");
        Assert.False(game.Find<TextButton>("Confirm").Interactable);
        game.Find<InputField>("InputField").Text = "";
        game.Type("Ada*  Lovelace", into: "InputField");
        game.Picture("manager-name");
        game.Press("Confirm");
        game.WaitFor("Ada Lovelace");
        Assert.Equal("Ada Lovelace", Club.ManagerName);
    }
}
