using Quendrix.Engine.Text;
using Quendrix.Game.Home;
using Quendrix.Game.Home.Blocks;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;

namespace Quendrix.Game.Tests.Home;

public class HomePageTests
{
    private static readonly (string Name, int Width, int Height)[] Windows =
    [
        ("", 1920, 1080), ("-4-3", 1024, 768), ("-21-9", 2520, 1080), ("-tall", 1024, 1366),
    ];

    private static readonly Dictionary<string, (Action<HomeGame> Prepare, string[] Texts)> States = new()
    {
        ["in-season"] = (static _ => { }, ["next_match", "today", "previously_comp", "in_the_league"]),
        ["report"] = (static game => game.HasReport = true, ["today", "income", "OpponentOutedBatsmenPositive", "Player4PointersNegative"]),
        ["last-hour"] = (static game => game.NextMinute = 42.2, ["next_match"]),
        ["long-names"] = (static game => game.Club.Name = game.Opponent.Name = "Old Northern Wanderers Wembley", ["today"]),
        ["first-match"] = (static game => game.HasPlayed = false, ["no_match_played", "in_the_league"]),
        ["refused-preview"] = (static game => game.KnowsNextMatch = false, ["today", "in_the_league"]),
        ["off-season"] = (static game => game.EndSeason(), ["preseason_text", "off_season"]),
    };

    public static TheoryData<string> StateNames => [.. States.Keys];

    /// <summary>Pictures to look at, in which no text may be cut off.</summary>
    [Theory]
    [MemberData(nameof(StateNames))]
    public void Every_state_fits_every_window(string state)
    {
        foreach (var language in new[] { "English", "Thai" })
        {
            using var game = new HomeGame(language);
            States[state].Prepare(game);
            game.OpenHome();
            foreach (var key in States[state].Texts) game.WaitFor(Localize(key));
            foreach (var (name, width, height) in Windows)
            {
                game.Resize(width, height);
                game.Picture($"home-{state}-{language}{name}");
                Assert.Empty(game.CutTexts);
            }
        }
    }

    /// <summary>Before the first match all are level.</summary>
    [Theory]
    [InlineData("English", true, "3rd")]
    [InlineData("Thai", true, "3")]
    [InlineData("English", false, "–")]
    public void The_place_in_the_league_is_told_once_it_means_something(string language, bool hasPlayed, string place)
    {
        using var game = new HomeGame(language) { HasPlayed = hasPlayed };
        game.OpenHome();
        Assert.Equal(["12", place], game.Stage.First<HomeSeasonContent>()!.All<RichLabel>().Select(static label => label.ShownText));
    }

    /// <summary>Whoever has asked for nothing hears it too, but only once. The season goes on.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_full_disk_isnt_the_end_of_the_season(bool knowsFixtures)
    {
        using var game = new HomeGame();
        void Fill()
        {
            foreach (var action in new[] { "GetLeagueStatus", "GetHomePageMatchPreview", "GetLeagueStanding", "GetFixture", "GetMatchData", "GetNews" })
                game.Refuse(action, "error_disk");
        }
        if (!knowsFixtures) Fill();
        game.OpenHome();
        Fill();
        if (knowsFixtures) OpenAndReturn(game);
        game.WaitFor("The disk is full");
        game.Pass(1);
        game.Picture($"home-full-disk-{knowsFixtures}");
        game.Press("OK");
        OpenAndReturn(game);
        game.Pass(3);
        Assert.False(game.Shows("The disk is full"));
        Assert.False(game.Shows(Localize("preseason_text")));
        Assert.Equal(knowsFixtures, game.Shows(Localize("today")));
        game.Picture($"home-full-disk-{knowsFixtures}-later");
    }

    [Fact]
    public void Each_showing_asks_for_one_preview()
    {
        using var game = new HomeGame();
        game.OpenHome();
        Assert.Equal(1, game.CountPreviews());

        OpenAndReturn(game);
        game.WaitUntil(() => game.CountPreviews() > 1);
        game.Pass(0.5f);
        Assert.Equal(2, game.CountPreviews());
    }

    /// <summary>The preview moves the match; the schedule follows at once, later, or never.</summary>
    [Theory]
    [InlineData(true, 2)]
    [InlineData(false, 2)]
    public void A_preview_that_disagrees_has_the_fixtures_fetched_once(bool scheduleFollows, int schedules)
    {
        using var game = new HomeGame();
        game.OpenHome();
        game.GoTo(5);
        game.MoveNextMatch(minutes: 60, inSchedule: scheduleFollows);
        OpenAndReturn(game);
        game.WaitUntil(() => game.CountPreviews() > 2);

        game.GoTo(8);
        Assert.Equal(schedules, game.Questions.Count(static question => question.Action == "GetFixture"));
        Assert.Equal(3, game.CountPreviews());
        Assert.True(game.Shows("19:30"));
    }

    /// <summary>For a match at 18:30, seen from some hours and minutes after 9 o'clock.</summary>
    [Theory]
    [InlineData(0, 0, "Today", "18:30")]
    [InlineData(8, 29.9, "Today", "18:30")]
    [InlineData(8, 30.5, "18:30", "59 min left")]
    [InlineData(9, 28.5, "18:30", "1 min left")]
    [InlineData(9, 29.5, "18:30", "<1 min left")]
    [InlineData(9, 30.5, "Being played", "for <1 min")]
    [InlineData(9, 33.5, "Being played", "for 3 min")]
    public void The_last_hour_is_counted_in_minutes(int hours, double minutes, string day, string hour)
    {
        using var game = new HomeGame();
        game.OpenHome();
        game.GoTo(60 * hours + minutes);
        Assert.Equal([day, hour], game.Stage.First<MatchStart>()!.All<Label>().Select(static label => label.Text));
    }

    [Fact]
    public void A_clock_that_was_set_back_is_followed()
    {
        using var game = new HomeGame();
        game.OpenHome();
        game.GoTo(60 * 9 + 10);
        Assert.True(game.Shows("min left"));
        game.Clock.AdjustTime(game.Clock.GetUtcNow().AddHours(-5));
        game.Pass(1);
        Assert.False(game.Shows("min left"));
        Assert.True(game.Shows("Today"));
    }

    [Fact]
    public void In_the_last_hour_the_page_is_drawn_once_a_minute()
    {
        using var game = new HomeGame { NextMinute = 42.5 };
        game.OpenHome();
        // It counts seconds.
        TopMenu.Instance!.Active = false;
        game.Pass(1);
        game.Snapshot().Dispose();
        var drawn = 0;
        for (var frame = 0; frame < 60 * 60; frame++)
        {
            game.Frames(1);
            if (!game.Stage.Picture.IsStale) continue;
            game.Snapshot().Dispose();
            drawn++;
        }
        Assert.Equal(1, drawn);
    }

    [Fact]
    public void A_page_that_waits_opens_when_nothing_is_interrupted()
    {
        using var game = new HomeGame();
        game.OpenHome();
        UIManager.inst!.Show(new MessagePopup("Title", "Message"));
        HomePage.Instance!.SetPageToOpenWhenNotBusy(Page.League);
        HomePage.Instance.SetPageToOpenWhenNotBusy(Page.Squad);
        game.Pass(1);
        Assert.Equal(Page.Home, TopMenu.Instance!.Menu.CurrentPage);

        game.Press("close");
        Assert.Equal(Page.Squad, TopMenu.Instance.Menu.CurrentPage);
    }

    private static void OpenAndReturn(HomeGame game)
    {
        foreach (var page in new[] { Page.Squad, Page.Home })
        {
            TopMenu.Instance!.Menu.OpenPage(page);
            game.Pass(0.5f);
        }
    }
}
