using Quendrix.Engine.Drawing;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Live;
using Quendrix.Game.Live.Field;
using Quendrix.Game.Squad.Fielding;
using Quendrix.Game.Tests.Squad;
using Quendrix.Model.Squad.SquadValidation;

namespace Quendrix.Game.Tests.Live;

public sealed class LiveLookTests
{
    [Theory]
    [InlineData("EN", 1920, 1080)]
    [InlineData("TH", 1920, 1080)]
    [InlineData("EN", 1024, 768)]
    [InlineData("TH", 1024, 768)]
    public void Nobody_stands_behind_the_score(string language, int width, int height)
    {
        using var game = TestGame.LoggedIn();
        LocalizationManager.Instance.SetLanguage(language);
        game.Resize(width, height);
        game.WaitUntil(static () => MatchDataManager.Instance.NextMatch.ID != Guid.Empty);
        game.GoToMatch(minutes: 1);
        game.WaitUntil(game.Shows<LiveMatchScoreBoard>);
        foreach (var (moment, seconds) in new[] { ("ball", 4f), ("later", 230), ("chase", 120) })
        {
            game.Pass(seconds);
            game.Picture($"live-{moment}-{language}-{width}");
            CheckFielders(game);
        }
    }

    [Theory]
    [InlineData("EN")]
    [InlineData("TH")]
    public void All_that_happened_can_be_read_in_a_narrow_window(string language)
    {
        using var game = TestGame.LoggedIn();
        LocalizationManager.Instance.SetLanguage(language);
        game.Resize(1024, 768);
        game.WaitUntil(static () => MatchDataManager.Instance.NextMatch.ID != Guid.Empty);
        game.GoToMatch(minutes: 9);
        game.WaitUntil(game.Shows<LiveMatchScoreBoard>);
        foreach (var tab in new[] { "scorecard", "highlights", "match_cap" })
        {
            game.Press(Localize(tab));
            game.Pass(1);
            game.Picture($"live-{tab}-{language}-narrow");
            Assert.Empty(game.CutTexts);
        }
        game.Find<LiveMatchScoreBar>().SetBoardCast(MatchTexts.WonBy("Negombo Clockmakers", isByRuns: false, 6));
        game.Picture($"live-end-{language}-narrow");
        Assert.Empty(game.CutTexts);
    }

    private static void CheckFielders(TestGame game)
    {
        var field = game.Find<FieldAreaSprite>().WorldRect;
        var unit = Math.Min(field.Width / FieldAreaSprite.width, field.Height / FieldAreaSprite.height);
        foreach (var (name, key) in FieldPosition.All.Select(position => (position.Name, position.Key)))
        {
            var place = field.Center + unit * FieldAreaSprite.GetWorldPos(FieldPosRefUI.NameOf(name));
            Assert.False(game.Find<LiveMatchScoreBoard>().All<Panel>().Any(panel => panel.WorldRect.Contains(place)), $"The score hides {name} ({key}).");
        }
    }
}
