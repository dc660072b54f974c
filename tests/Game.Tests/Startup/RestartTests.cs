using System.Runtime.CompilerServices;
using Quendrix.Engine.Nodes;
using Quendrix.Game.Core;

namespace Quendrix.Game.Tests.Startup;

public class RestartTests
{
    private const int Restarts = 10;

    /// <summary>A forgotten handler would keep its node alive.</summary>
    [Fact]
    public void Ten_restarts_leave_no_node_and_no_handler_behind()
    {
        using var game = TestGame.LoggedIn();
        var old = new List<WeakReference<Node>>();
        for (var i = 0; i < Restarts; i++)
        {
            Remember(game, old);
            LoadSceneManager.Restart();
            game.Frames(1);
            game.PlayUntil(LoadSceneManager.HOME);
        }
        game.Pass(1);

        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        var alive = old.SelectMany(static reference => reference.TryGetTarget(out var node) ? [node.Name] : Array.Empty<string>()).ToArray();
        Assert.Empty(alive);
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static void Remember(TestGame game, List<WeakReference<Node>> old) =>
        old.AddRange(game.Stage.Nodes().Where(node => node != game.Stage.Kept).Select(static node => new WeakReference<Node>(node)));
}
