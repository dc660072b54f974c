using Quendrix.Engine.Input;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Debug;

namespace Quendrix.Game.Tests.Debug;

/// <summary>A game with the developers' tools open.</summary>
internal static class DebugGame
{
    public static string LastWords => DebugTools.Instance.LastWords;

    public static TestGame Open(string tab)
    {
        var game = TestGame.LoggedIn();
        game.WaitUntil(static () => MatchDataManager.Instance.NextMatch.ID != Guid.Empty);
        Begin(game, tab);
        return game;
    }

    public static void Begin(TestGame game, string tab)
    {
        _ = DebugTools.Instance;
        game.Frames(2);
        game.Key(Key.F1);
        game.WaitUntil(game.Shows<DebugPopup>);
        game.Press(tab);
    }
}
