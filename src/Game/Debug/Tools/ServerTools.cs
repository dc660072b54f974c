using Quendrix.Game.Net;

namespace Quendrix.Game.Debug.Tools;

/// <summary>How the servers stand much company, and who talks there.</summary>
internal sealed class ServerTools : DebugTool
{
    private static readonly TimeSpan Duration = TimeSpan.FromSeconds(10);

    public override string Name => "Server";

    public override IEnumerable<(string Name, Action Run)> Actions =>
    [
        ("30 games ask for 10 seconds", static () => Press(30)),
        ("300 games ask for 10 seconds", static () => Press(300)),
        ("Who is in the chat?", static () => NetworkController.Instance.DebugChatState().WithLoader().Then(static state => Say(state.Describe()))),
        ("Frames and memory", SystemInfo.Toggle),
    ];

    private static void Press(int games)
    {
        var server = NetworkController.Instance.Servers[NetworkController.Instance.ServerSelect].Socket;
        DebugTools.Instance.RunAlone($"{games} games", () => ServerLoad.Measure(server, games, Duration));
    }
}
