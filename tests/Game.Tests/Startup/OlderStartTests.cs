using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Startup;
using Quendrix.Game.Startup.Older;
using Quendrix.Game.Ui;

namespace Quendrix.Game.Tests.Startup;

public class OlderStartTests
{
    [Fact]
    public void A_start_is_measured_part_by_part_when_somebody_wants_it()
    {
        using var game = TestGame.LoggedIn();
        UIManager.inst!.Show(new StartupTimesPopup());
        game.Press("Start again and measure");
        game.WaitUntil(() => game.Scene != LoadSceneManager.HOME);
        game.PlayUntil(LoadSceneManager.HOME);
        game.WaitUntil(static () => UIManager.inst is not null);
        game.Pass(1);
        Assert.Equal(
            ["Logo", "Supported versions", "Connection", "Texts", "Login", "Bundles", "Main scene"],
            TimeCapturingHelper.Instance.Segments.Select(static segment => segment.Name));
        UIManager.inst!.Show(new StartupTimesPopup());
        game.Pass(1);
        game.Picture("older-start-measured");
        game.Press(Localize("write_mail"));
        Assert.Matches(@"Login: \d+\.\d\d \(\d+ %\), 09:00:\d\d\.\d\d - 09:00", Uri.UnescapeDataString($"{game.Desktop.OpenedLinks[^1]}"));
    }

    [Fact]
    public void A_newcomers_start_goes_on_when_he_founds_his_club()
    {
        using var game = new TestGame();
        TimeCapturingHelper.RecordNextStart();
        game.PlayUntil(LoadSceneManager.HOME);
        game.Pass(1);
        Assert.Equal(["Login", "Registration", "Bundles", "Main scene"],
            TimeCapturingHelper.Instance.Segments.Select(static segment => segment.Name).TakeLast(4));
        Assert.InRange(TimeCapturingHelper.Instance.Segments[^3].Duration.TotalSeconds, 1, 10);
    }

    [Fact]
    public void Files_are_looked_for_one_bundle_after_another()
    {
        using var game = TestGame.LoggedIn();
        UIManager.inst!.Show(new LoadingAssetBundlePopup());
        game.Press("start_check");
        game.Pass(0.9f);
        game.Picture("older-start-checking");
        game.WaitFor("All files are there.");
    }

    [Fact]
    public void No_tip_comes_again_before_all_others()
    {
        using var game = TestGame.LoggedIn();
        var popup = new LoadingPopup();
        UIManager.inst!.Show(popup);
        game.Pass(1);
        game.Picture("older-start-tips");
        var tips = new HashSet<string> { game.Find<Label>("tip").Text };
        for (var i = 1; i < LoadingPopup.QuoteCount; i++)
        {
            popup.RandomQuote();
            Assert.True(tips.Add(game.Find<Label>("tip").Text));
        }
        popup.RandomQuote();
        Assert.Contains(game.Find<Label>("tip").Text, tips);
    }

    [Fact]
    public void Sheets_of_bundles_are_tried_as_they_are_written()
    {
        using var game = TestGame.LoggedIn();
        UIManager.inst!.Show(new BundleSheetsPopup());
        game.WaitFor("https://bundles.example/sounds/4");
        game.Picture("older-start-bundles");
        game.Press("Staging");
        game.WaitFor("https://staging.example/build/12");
        Assert.False(game.Shows("/sounds/4"));
        game.Type("2", into: "versions");
        game.Press("Production");
        game.WaitFor("https://bundles.example/sounds/42");
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(0.25f, 1)]
    [InlineData(0.2501f, 2)]
    [InlineData(1, 4)]
    public void Each_quarter_has_its_line(float progress, int quote) => Assert.Equal(quote, LoadingAssetBundlePopup.QuoteAt(progress));
}
