/*
 * Tries out the option page as a player uses it: settings, the community reward, letters to
 * support, signing out and the texts to read. Each test starts from Open, which logs in, sets the
 * language and shows the page. Links end up in the test desktop's list of opened links, where the
 * tests read them.
 */
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Tests.Home.Settings;

public sealed class OptionPageTests
{
    [Fact]
    public void Language_and_sounds_outlive_a_restart()
    {
        using var game = Open();
        game.Press("languages");
        game.Press("ภาษาไทย");
        Assert.True(game.Shows("เพลงประกอบ"));
        Assert.False(game.Shows("Music"));
        game.Press("sounds");
        game.Press("music");
        // One press on each toggle has muted both; the next press turns only the music back on.
        // With one off and one on, a restart that lost or swapped them would show.
        Assert.True(SoundManager.Instance is { SFXMuted: true, BGMMuted: true });
        game.Press("music");

        using var again = game.StartAgain();
        again.PlayUntil(LoadSceneManager.HOME);
        TopMenu.Instance!.Menu.OpenPage(Page.Option);
        Assert.Equal("ภาษาไทย", again.Find<DropDown>().Caption);
        // The toggles show the opposite of the muted flags: sounds are off and music is on.
        Assert.Equal((false, true), (again.Find<Toggle>("sounds").IsOn, again.Find<Toggle>("music").IsOn));
        Assert.True(SoundManager.Instance is { SFXMuted: true, BGMMuted: false });
    }

    [Fact]
    public void The_community_rewards_who_joins_it_once()
    {
        using var game = Open();
        var tokens = UserManager.Instance.UserData!.goldCoin;
        // The second round has to leave the balance at the same ten more tokens, as the reward is
        // paid once.
        for (var i = 0; i < 2; i++)
        {
            game.Press("Join");
            // Pressed twice in a row, the button may open only one link; two rounds therefore make
            // two links, not four.
            game.Press("Join");
            game.Pass(8);
            Assert.Equal(tokens + 10, UserManager.Instance.UserData.goldCoin);
            Assert.True(game.Shows($"{tokens + 10}"));
        }
        Assert.Equal(2, game.Desktop.OpenedLinks.Count);

        // It has moved.
        game.PublishSheet("DiscordConfig", "Link,Token\nhttps://example.com/moved,10");
        TopMenu.Instance!.Menu.OpenPage(Page.Home);
        game.Pass(1);
        // The page is left and opened again so that it can take up the new sheet, and the answers
        // must be in before the button is pressed.
        TopMenu.Instance.Menu.OpenPage(Page.Option);
        game.Pass(1);
        game.WaitForAnswers();
        game.Press("Join");
        Assert.Equal("https://example.com/moved", $"{game.Desktop.OpenedLinks[^1]}");
    }

    [Fact]
    public void Letters_to_the_support_say_who_writes_but_not_how_to_log_in()
    {
        using var game = Open();
        game.Press("Write to us");
        // Exactly one link may have been opened. It is unescaped first, because the ID and the
        // device ID are looked for as plain text.
        var letter = Uri.UnescapeDataString(Assert.Single(game.Desktop.OpenedLinks).ToString());
        Assert.StartsWith("mailto:", letter);
        Assert.Contains(UserManager.Instance.UserData!.ID.ToString(), letter);
        Assert.DoesNotContain(game.Desktop.DeviceId, letter);
    }

    [Fact]
    public void Signing_out_is_asked_about_first()
    {
        using var game = Open();
        // Signing out needs an account that is connected, so that is done first.
        game.Press("Connect");
        game.Pass(1);
        game.Picture("option-connected");
        game.Press("OK");
        game.Press("Sign out");
        game.Picture("option-sign-out");
        game.Press("Cancel");
        Assert.False(game.Shows("You have logged out."));
        game.Press("Sign out");
        // The page and its popup both have a button of this name, so the search is limited to the
        // popup.
        game.Press("Sign out", within: "ConfirmPopup");
        Assert.True(game.Shows("You have logged out."));
    }

    [Theory]
    [InlineData("EN", "Terms of use", "Privacy", "Fonts and icons")]
    [InlineData("TH", "ข้อกำหนดการใช้งาน", "ความเป็นส่วนตัว", "แบบอักษรและไอคอน")]
    public void All_can_be_read(string language, params string[] texts)
    {
        using var game = Open(language);
        Look("option");
        // Each text is closed again before the next, since its button is on the page behind it.
        foreach (var text in texts)
        {
            game.Press(text);
            Look(text);
            game.Press("close");
        }
        game.Resize(1440, 1080);
        Look("option-narrow");

        void Look(string name)
        {
            game.Picture($"{name}-{language}");
            Assert.Empty(game.CutTexts);
        }
    }

    private static TestGame Open(string language = "EN")
    {
        var game = TestGame.LoggedIn();
        // The language is set before the page opens, so the page is built in it from the start.
        LocalizationManager.Instance.SetLanguage(language);
        TopMenu.Instance!.Menu.OpenPage(Page.Option);
        game.Pass(0.5f);
        return game;
    }
}
