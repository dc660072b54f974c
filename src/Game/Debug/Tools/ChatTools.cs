using Quendrix.Game.Debug.Chat;
using Quendrix.Game.Debug.Chat.Window;
using Quendrix.Game.Debug.Load;
using Quendrix.Game.Ui;

namespace Quendrix.Game.Debug.Tools;

/// <summary>Who talks, how the chat server stands much company, and the chat's parts to try.</summary>
internal sealed class ChatTools : DebugTool
{
    private const int Company = 30;

    private static readonly TimeSpan Duration = TimeSpan.FromSeconds(10);

    public override string Name => "Chat";

    public override IEnumerable<(string Name, Action Run)> Actions =>
    [
        ("Who is in the chat?", static () => UIManager.inst!.Show(new ChatMonitorPopup())),
        ("Lobby", static () => UIManager.inst!.Show(new ChatLobby())),
        ("Chat box to try", static () => UIManager.inst!.Show(new TestChatBox())),
        ("Window with links", static () => UIManager.inst!.Show(new ChatWindow())),
        ($"{Company} managers talk", static () => Test($"{Company} managers talk", static test => test.Talk(Company))),
        ("One shouts", static () => Test("One shouts", static test => test.Shout())),
        ("Three share a connection", static () => Test("Three share a connection", static test => test.ShareConnection())),
        ("One comes and goes", static () => Test("One comes and goes", static test => test.ComeAndGo())),
    ];

    private static void Test(string name, Func<ClientStressTest, Task<string>> run)
    {
        var test = new ClientStressTest(StressTarget.Current, Duration);
        DebugTools.Instance.RunAlone(name, _ => run(test));
    }
}
