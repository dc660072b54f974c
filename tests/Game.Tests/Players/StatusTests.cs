using Quendrix.Game.Core;
using Quendrix.Game.Players.Widgets;
using Quendrix.Game.Tests.Fixtures;
using Quendrix.Model.Players;

namespace Quendrix.Game.Tests.Players;

public sealed class StatusTests
{
    [Theory]
    [InlineData(false, 30, false, STATUS.NONE)]
    [InlineData(false, 29.9f, false, STATUS.EXHAUST)]
    [InlineData(true, 10, false, STATUS.INJURY)]
    [InlineData(true, 10, true, STATUS.INJURY)]
    [InlineData(false, 10, true, STATUS.PRE_WARNING)]
    [InlineData(false, 10, true, STATUS.PRE_WARNING, 20)]
    [InlineData(false, 100, true, STATUS.WARNING, 21)]
    public void The_most_urgent_is_shown(bool isInjured, float condition, bool isContractEnding, STATUS status, int seasonDay = 0)
    {
        using var game = new FixtureGame();
        if (seasonDay == 0) game.Club.Competitives.Clear();
        game.Add(60);
        game.Matches[0] = game.Matches[0] with { SeasonDay = seasonDay };
        game.LogIn();
        Assert.Equal(status, UIRefStatus.GetStatus(isInjured, condition, isContractEnding));

        var player = new PlayerData { ContractDuration = isContractEnding ? 1 : 2 };
        Assert.False(UIRefStatus.IsWarning(player));
        game.User.TutorialCheckPoint = TutorialManager.tutorialDoneCheckpointKey;
        Assert.Equal(status == STATUS.WARNING, UIRefStatus.IsWarning(player));
    }
}
