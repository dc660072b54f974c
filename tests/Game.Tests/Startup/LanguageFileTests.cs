using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Harness;

namespace Quendrix.Game.Tests.Startup;

/// <summary>Newer texts from the server lie with the saves, where anything can happen to them.</summary>
public class LanguageFileTests
{
    [Theory]
    [InlineData("{\"LangID\":\"EN\",\"Localization\":{\"conf")]
    [InlineData("{\"LangID\":\"EN\",\"Localization\":null}")]
    [InlineData("")]
    public void A_damaged_file_gives_way_to_the_games_own_texts(string content)
    {
        ErrorLog.Expect("can't be read");
        using var game = new TestGame();
        var file = Store(game, content);
        LocalizationManager.Instance.SetLanguage("EN");
        Assert.Equal("Confirm", LocalizeUtil.Localize("confirm"));
        Assert.False(File.Exists(file));
        Assert.Equal(content, File.ReadAllText(file + ".damaged"));
    }

    [Fact]
    public void Newer_texts_stand_over_the_games_own()
    {
        using var game = new TestGame();
        Store(game, "\ufeff{\"LangID\":\"EN\",\"Localization\":{\"confirm\":\"Go\",\"cancel\":null},\"Version\":\"7\"}");
        LocalizationManager.Instance.SetLanguage("EN");
        Assert.Equal("Go", LocalizeUtil.Localize("confirm"));
        Assert.Equal("Cancel", LocalizeUtil.Localize("cancel"));
    }

    [Fact]
    public void Texts_that_the_server_has_withdrawn_are_gone_at_the_next_start()
    {
        using var game = new TestGame();
        var published = Path.Combine(game.Folder, "Server", "Texts", "EN.json");
        Directory.CreateDirectory(Path.GetDirectoryName(published)!);
        File.WriteAllText(published, "{\"Version\":\"7\",\"Localization\":{\"cancel\":\"Go\"}}");
        game.PlayUntil(LoadSceneManager.HOME);
        Assert.Equal("Go", LocalizeUtil.Localize("cancel"));

        File.Delete(published);
        using var again = game.StartAgain();
        again.PlayUntil(LoadSceneManager.HOME);
        Assert.Equal("Cancel", LocalizeUtil.Localize("cancel"));
    }

    private static string Store(TestGame game, string content)
    {
        var file = Path.Combine(game.Folder, "localization_EN.json");
        File.WriteAllText(file, content);
        return file;
    }
}
