using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Live.Field;
using Quendrix.Game.Live.Older;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Tests.Live;

public class MatchVisualizerTests
{
    [Fact]
    public void A_match_is_seen_ball_by_ball_and_goes_around()
    {
        using var game = OpenAfterMatch("Live match: from above");
        game.WaitFor("I1.O0.B1");
        game.Pass(0.5f);
        Assert.Equal(13, game.Stage.First<LiveMatchFieldArea>()!.Players.Count());
        game.Press("Next ball");
        game.WaitFor("I1.O0.B2");
        game.Press("Previous");
        game.Press("Previous");
        game.WaitFor("I2.O");
        game.Press("Next ball");
        game.WaitFor("I1.O0.B1");
        game.Press("Zoom");
        game.Pass(2);
        game.Picture("older-live-near");
    }

    [Fact]
    public void A_ball_is_played_by_hand_in_full_and_in_short()
    {
        using var game = OpenAfterMatch("Live match: try the field");
        foreach (var button in new[] { "Play the next ball", "Show where it goes" })
        {
            game.Press(button);
            game.Pass(2);
            game.Picture($"older-live-{button.Replace(' ', '-')}");
            var field = game.Find<LiveMatch2DContent>();
            Assert.True(field.IsPlaying);
            game.Press("Stop the ball");
            Assert.False(field.IsPlaying);
        }
        game.Press("Test field");
        game.Press("Other score");
        game.Pass(1);
        game.Picture("older-live-test-field");
        Assert.True(game.Shows("1/2") && game.Shows("3.4 overs"));
        var players = game.Find<FieldAreaSprite>().players;
        Assert.Equal(13, players.Count(static player => player.Opacity == 1));
        var places = players.Select(static player => player.Position).ToArray();
        game.Press("Shake");
        game.Frames(3);
        Assert.Equal(2, players.Zip(places).Count(static player => player.First.Position != player.Second));
        game.Pass(1);
        Assert.Equal(places, players.Select(static player => player.Position));
        game.Press("Batters");
        game.Pass(1);
        Assert.Equal(11, players.Count(static player => player.Opacity == 1));
    }

    [Fact]
    public void A_match_is_told_in_sentences()
    {
        using var game = OpenAfterMatch("Live match: commentary");
        game.Pass(30);
        game.Picture("older-live-commentary");
        var lines = game.Find<LiveMatchContent>().Lines.Select(static line => line.Text).ToArray();
        Assert.All(lines, static line => Assert.Matches(@"^\d+(\.\d)?   \p{L}.*[.!]$", line));
        Assert.True(lines.Distinct().Count() > 5);
        Assert.All(lines.Zip(lines.Skip(1)), static pair => Assert.NotEqual(pair.First.Split("   ")[1], pair.Second.Split("   ")[1]));
    }

    private static TestGame OpenAfterMatch(string form)
    {
        var game = TestGame.LoggedIn();
        game.WaitUntil(static () => MatchDataManager.Instance.NextMatch.ID != Guid.Empty);
        game.Clock.Advance(TimeSpan.FromMinutes(45));
        game.WaitUntil(static () => MatchDataManager.Instance.LastMatchPlayed.ID != Guid.Empty);
        Implementations<IOlderForm>.MakeAll().Single(known => known.Name == form).Open();
        return game;
    }
}
