using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Rewards.Achievements;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Rewards;
using Quendrix.Model.Account;
using Quendrix.Model.Rewards;
using Quendrix.Server.Players;

namespace Quendrix.Game.Tests.Rewards;

public sealed class AchievementPageTests
{
    private const int FirstSigning = 31, TenMillion = 161;

    private static UserData User => UserManager.Instance.UserData!;

    /// <summary>He finds one list in place of nine popups, and is paid for all of it once.</summary>
    [Theory]
    [InlineData("EN", 1920, 1080)]
    [InlineData("TH", 1024, 768)]
    public void Who_comes_back_after_a_long_time_hears_of_everything_at_once(string language, int width, int height)
    {
        using var game = TestGame.LoggedIn();
        LocalizationManager.Instance.SetLanguage(language);
        game.Resize(width, height);
        game.Pass(2);
        var (club, tokens) = (UserManager.Instance.ClubData!.ID, User.goldCoin);
        var reached = DataManager.Instance.Achievements.Take(9).ToList();
        game.OnServer(work => reached.ForEach(achievement => work.ManagerOf(club)!.User.Achievements[achievement.ID] = AchievementStatus.Unlocked));
        reached.ForEach(static achievement => User.Achievements[achievement.ID] = AchievementStatus.Unlocked);
        UserManager.Instance.TellChange();
        game.ComeHome();
        game.WaitUntil(game.Shows<AchievementUnlockPopup>);
        game.Pass(1);
        game.Picture($"achievements-many-{language}");
        Assert.Empty(game.CutTexts);
        game.Press(Localize("ok"));
        game.Pass(8);
        Assert.Equal(tokens + reached.Sum(static achievement => achievement.Reward), User.goldCoin);
        Assert.True(game.Shows($"{User.goldCoin}") && !game.Shows<RewardPopup>());
    }

    [Fact]
    public void Who_has_achieved_everything_sees_it_at_once()
    {
        using var game = TestGame.LoggedIn();
        foreach (var achievement in DataManager.Instance.Achievements) User.Achievements[achievement.ID] = AchievementStatus.Notified;
        IPageMenu.Current!.OpenPage(Page.Achievements);
        game.WaitUntil(game.Shows<AchievementNode>);
        Assert.False(game.Shows("Your next goals"));
    }

    [Fact]
    public void What_isnt_achieved_yet_cant_be_put_on_the_shelf()
    {
        using var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.Achievements);
        game.WaitUntil(game.Shows<AchievementNode>);
        game.Pass(1);
        game.Press(game.Stage.First<AchievementNode>(includeHidden: false)!.First<StickerImage>()!);
        Assert.False(game.Shows<AchievementSettingPopup>());
    }

    /// <summary>Two achievements fall due with one answer, and are told together. He puts one sticker on his shelf, moves it, and takes it off.</summary>
    [Theory]
    [InlineData("EN", 1920, 1080)]
    [InlineData("TH", 1024, 768)]
    public void Achievements_are_told_and_their_stickers_stand_on_the_shelf(string language, int width, int height)
    {
        using var game = TestGame.LoggedIn();
        LocalizationManager.Instance.SetLanguage(language);
        game.Resize(width, height);
        game.Pass(2);
        var (club, tokens) = (UserManager.Instance.ClubData!.ID, User.goldCoin);
        game.OnServer(work =>
        {
            work.ManagerOf(club)!.User.Achievements.Clear();
            work.ManagerOf(club)!.User.money = 10_500;
            work.Tell(new PlayerSigned(club, new()));
        });
        IPageMenu.Current!.OpenPage(Page.Squad);
        IPageMenu.Current.OpenPage(Page.Achievements);
        game.WaitUntil(game.Shows<AchievementUnlockPopup>);
        game.Pass(1);
        Look("achievement-unlocked");
        game.Press("close");
        game.Pass(8);
        Assert.False(game.Shows<RewardPopup>());
        Assert.Equal((tokens + 7, AchievementStatus.Notified, AchievementStatus.Notified),
            (User.goldCoin, User.Achievements[FirstSigning], User.Achievements[TenMillion]));
        Look("achievements");

        game.Press(Localize("achievement_reached"));
        game.Press("achievement_scout_1");
        game.Pass(0.5f);
        Assert.False(game.Find<Quendrix.Game.Ui.Style.TextButton>(Localize("confirm")).Interactable);
        Put(1);
        Assert.Equal(new Dictionary<int, int> { [1] = FirstSigning }, User.ActiveAchievementSticker);
        game.Press("achievement_quendrix_1");
        Put(3);
        Look("achievements-reached");
        game.Press("achievement_scout_1");
        game.Press("place_3");
        Look("sticker-places");
        game.Press(Localize("confirm"));
        game.Pass(1);
        Assert.Equal(new Dictionary<int, int> { [3] = FirstSigning }, User.ActiveAchievementSticker);
        game.Press("achievement_scout_1");
        Put(3);
        Assert.Empty(User.ActiveAchievementSticker);

        void Put(int place)
        {
            game.Press($"place_{place}");
            game.Press(Localize("confirm"));
            game.Pass(1);
        }

        void Look(string name)
        {
            game.Pass(0.5f);
            game.Picture($"{name}-{language}");
            Assert.Empty(game.CutTexts);
        }
    }

    /// <summary>Goals by family and number, as in 71 for the first of the builders.</summary>
    [Theory]
    [InlineData("", "11 71")]
    [InlineData("11", "12 71")]
    [InlineData("11 12 71", "72")]
    [InlineData("71 72", "11 271")]
    public void The_next_goal_of_each_family_is_open(string reached, string open)
    {
        List<AchievementData> all = [.. new[] { 271, 72, 12, 11, 71 }.Select(static id => new AchievementData { ID = id, Type = (AchievementType)(id / 10) })];
        int[] unlocked = [.. reached.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];
        var (goals, done) = AchievementContent.Sort(all, unlocked);
        Assert.Equal(open, string.Join(' ', goals.Select(static goal => goal.ID)));
        Assert.Equal(unlocked, done.Select(static goal => goal.ID));
    }
}
