using Quendrix.Game.Core;
using Quendrix.Game.Net;

namespace Quendrix.Game.Debug.Load;

/// <summary>The server that this game plays on, for those who work beside the game.</summary>
/// <param name="Ahead">How far the server's date is before that of the clock.</param>
internal sealed record StressTarget(Uri Game, Uri Chat, TimeSpan Ahead)
{
    public static StressTarget Current
    {
        get
        {
            var network = NetworkController.Instance;
            return new StressTarget(network.Servers[network.ServerSelect].Socket, network.ChatAddress, DataManager.Instance.ServerTime - DateTime.UtcNow);
        }
    }
}
