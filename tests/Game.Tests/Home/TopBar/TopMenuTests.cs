using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Routines;
using Quendrix.Engine.Text;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Tests.Home.TopBar;

public sealed class TopMenuTests : IDisposable
{
    private readonly BarGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("EN", 1920)]
    [InlineData("EN", 1440)]
    [InlineData("TH", 1440)]
    [InlineData("TH", 2520)]
    public void Everything_fits_on_every_screen(string language, int width)
    {
        LocalizationManager.Instance.SetLanguage(language);
        game.Bar.First<InfoPopupButton>()!.Active = true;
        game.Resize(width, 1080);
        Look("usual");

        game.Bar.SetIconMenuImage(Page.Transfer);
        game.Bar.SetTitleText(language == "TH" ? "การซื้อขายผู้เล่น" : "Champions League");
        game.Bar.SetSubTitleText("Thiruvananthapuram Mongooses");
        (game.User.money, game.User.goldCoin, game.User.healthPacks) = (987_654_321, 1_234_567, 12_345);
        game.Bar.ShowModel();
        Look("full");

        void Look(string state)
        {
            game.Pass(1.2f);
            game.Picture($"topbar-{language}-{width}-{state}");
            var parts = game.Bar.First<Row>()!.Children.OfType<Element>().Where(static part => part.IsShown).Select(static part => part.WorldRect).ToArray();
            Assert.True(parts[^1].XMax <= width / 2f, "The bar is wider than the screen.");
            foreach (var (left, right) in parts.Zip(parts.Skip(1))) Assert.True(left.XMax <= right.X, "Parts of the bar overlap.");
            Assert.DoesNotContain(game.Bar.All<TextBlock>(includeHidden: false), static text => text.IsCut);
        }
    }

    [Fact]
    public void A_long_name_gives_way_to_what_the_club_has()
    {
        game.Resize(1440, 1080);
        game.Bar.First<InfoPopupButton>()!.Active = true;
        (game.User.money, game.User.goldCoin, game.User.healthPacks, game.User.moralePacks, game.User.recoveryPacks) = (66_550, 130, 361, 291, 1601);
        game.Bar.ShowModel();
        game.Stage.Scenes.Active!.Add(new BarLine("Thiruvananthapuram Cricket Park") { Edit = static () => { }, Back = static () => { } });
        game.Pass(1.2f);
        game.Picture("topbar-long-line");
        Assert.DoesNotContain(game.Bar.All<ItemCounter>().SelectMany(static counter => counter.All<TextBlock>()), static text => text.IsCut);
    }

    /// <summary>As the chat's button, which comes when the chat answers.</summary>
    [Fact]
    public void What_comes_late_in_a_frame_fits_in_the_same_one()
    {
        game.Resize(1440, 1080);
        game.Pass(1);
        game.Bar.Run(AddLate());
        game.Frames(1);
        game.Picture("late");
        Assert.DoesNotContain(game.Bar.All<TextBlock>(includeHidden: false), static text => text.IsCut);

        IEnumerator<Wait> AddLate()
        {
            yield return Wait.Frame;
            game.Bar.First<Row>()!.Add(new Panel { Width = 140, Height = 50 });
        }
    }

    [Fact]
    public void The_clock_redraws_nothing_but_its_digits()
    {
        game.Pass(1);
        game.Picture("clock");
        game.Pass(1);
        var (digits, area) = (game.Find<Label>("00:42:08").WorldRect, game.Stage.Picture.StaleArea);
        Assert.True(area.Width < digits.Width + 20 && area.Height < digits.Height + 20, $"{area} was redrawn.");
    }

    [Theory]
    [InlineData(20, "00:20:0")]
    [InlineData(60, "00:42:0")]
    public void The_clock_counts_to_the_nearest_match_whoever_the_club_plays_for(double minutes, string time)
    {
        using var both = new BarGame(minutes + 10.5 / 60);
        both.Pass(1);
        Assert.Contains(both.Bar.All<Label>(includeHidden: false), label => label.Text.StartsWith(time, StringComparison.Ordinal));
    }

    /// <summary>Counted at the first three arrivals of icons and when all are there.</summary>
    [Theory]
    [InlineData(IconType.Token, 10, 3, "151 154 157 158")]
    [InlineData(IconType.Health, 2, 3, "13 14 14 14")]
    [InlineData(IconType.Money, 1000, 3, "1.58M 1.92M 2.25M 2.25M")]
    public void A_reward_is_counted_as_it_arrives(IconType type, int amount, int icons, string counts)
    {
        game.Bar.StartUpdatingItemsAmount();
        game.User.money += type == IconType.Money ? amount : 0;
        game.User.goldCoin += type == IconType.Token ? amount : 0;
        game.User.healthPacks += type == IconType.Health ? amount : 0;
        game.User.recoveryPacks += 1;
        UIManager.inst!.SetFlyObject(type, game.Bar, amount, icons);
        game.Pass(1.05f);
        Assert.True(game.Shows("148") && game.Shows("1.25M") && game.Shows("12"));
        game.Pass(0.1f);
        foreach (var count in counts.Split(' '))
        {
            Assert.True(game.Shows(count), $"{count} isn't shown.");
            game.Pass(0.1f);
        }
        Assert.True(game.Shows("25"));
        game.Pass(3);
        Assert.True(game.Shows("26"));
    }

    [Fact]
    public void Two_rewards_that_fly_at_the_same_time_are_both_counted()
    {
        game.Bar.StartUpdatingItemsAmount();
        game.User.goldCoin += 8;
        UIManager.inst!.SetFlyObject(IconType.Token, game.Bar, 5, 3);
        game.Pass(0.5f);
        UIManager.inst.SetFlyObject(IconType.Token, game.Bar, 3, 3);
        game.Pass(1);
        Assert.True(game.Shows("153"));
        game.Pass(0.6f);
        Assert.True(game.Shows("156"));
    }

    /// <summary>Prize money would tell how the match ends.</summary>
    [Fact]
    public void While_a_match_is_watched_the_counters_only_fall()
    {
        var counters = UIManager.inst!.RewardCounters!;
        counters.IsMatchOpen = true;
        (game.User.goldCoin, game.User.healthPacks) = (158, 10);
        game.Bar.ShowModel();
        Assert.True(game.Shows("148") && game.Shows("10"));
        counters.IsMatchOpen = false;
        Assert.True(game.Shows("158"));
    }

    [Fact]
    public void Experience_fills_the_ring_once_for_each_level()
    {
        UIManager.inst!.SetFlyObjectForXp(game.Bar, targetXpPercent: 0.25f, targetLevel: 10, flyAmount: 3);
        var ring = game.Find<LevelRing>();
        game.Pass(1);
        Assert.Equal(("8", 0.65), (ring.Level, Math.Round(ring.Progress, 2)));
        game.Pass(1);
        Assert.Equal("9", ring.Level);
        game.Pass(1);
        Assert.Equal(("10", 0.25), (ring.Level, Math.Round(ring.Progress, 2)));
    }

    [Fact]
    public void The_last_seconds_before_a_match_are_counted_down_over_everything()
    {
        game.GoTo(42);
        UIManager.inst!.Show(new MessagePopup("A popup", "that is closed."));
        game.Pass(5.8f);
        Assert.True(game.Shows("Your match begins in") && game.Shows("5"));
        game.Picture("countdown");
        game.Pass(5.2f);
        Assert.False(game.Shows("Your match begins in") || game.Shows("A popup"));
    }

    [Fact]
    public void A_part_of_a_page_has_its_line_in_the_bar_while_it_is_shown()
    {
        var told = "";
        var part = game.Stage.Scenes.Active!.Add(new Element { Active = false, Children = [new BarLine("Choose players") { Back = () => told += "back" }] });
        var ground = game.Stage.Scenes.Active.Add(new Element { Active = false, Children = [new BarLine("Riverside Oval") { Edit = () => told += "edit" }] });
        ground.Active = true;
        game.Press("edit");
        part.Active = true;
        game.Picture("topbar-line");
        Assert.False(game.Shows("Riverside"));
        game.Press("back");
        Assert.Equal("editback", told);
        ground.Active = false;
        Assert.True(game.Shows("Choose players"));
        part.Destroy();
        game.Frames(1);
        Assert.True(game.Shows("Riverside Rovers"));
    }
}
