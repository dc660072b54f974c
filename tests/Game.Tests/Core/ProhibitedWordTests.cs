using Quendrix.Game.Core;
using Quendrix.Model.Strings;

namespace Quendrix.Game.Tests.Core;

public sealed class ProhibitedWordTests
{
    [Theory]
    [InlineData("a BAD name", true)]
    [InlineData("  bad  ", true)]
    [InlineData("abad name", false)]
    [InlineData("bad!", false)]
    [InlineData("bad\tname", false)]
    [InlineData("", false)]
    public void Whole_words_are_refused(string name, bool isForbidden) =>
        Assert.Equal(isForbidden, new ProhibitedWords("1", ["bad"]).Forbids(name));

    [Fact]
    public void A_newer_list_is_fetched_and_kept_and_a_damaged_one_does_no_harm()
    {
        using var game = new TestGame();
        var (published, kept) = (Path.Combine(game.Folder, "Server", "Texts", "ProhibitedWords.json"), Path.Combine(game.Folder, "ProhibitedWords"));
        Directory.CreateDirectory(Path.GetDirectoryName(published)!);
        File.WriteAllText(published, """{"Version": "7", "Words": ["pavilion"]}""");
        game.PlayUntil(LoadSceneManager.HOME);
        Assert.True(ProhibitedWordManager.Instance.Words.Forbids("The Pavilion"));

        File.Delete(published);
        using (var again = game.StartAgain())
        {
            again.Frames(1);
            Assert.Equal("7", ProhibitedWordManager.Instance.Words.Version);
        }
        File.WriteAllText(kept, "7\nrubbish");
        using var last = new TestGame();
        File.Copy(kept, Path.Combine(last.Folder, "ProhibitedWords"));
        Assert.Equal(ProhibitedWords.BuiltIn, ProhibitedWordManager.Instance.Words);
    }
}
