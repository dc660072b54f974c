using Quendrix.Engine.Layout;
using Quendrix.Engine.Routines;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Club;
using Quendrix.Game.Debug.Load;
using Quendrix.Game.Net;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Chat;

namespace Quendrix.Game.Debug.Chat;

/// <summary>Everybody who is connected to the chat. Managers who don't exist log in by a button, and leave with the popup.</summary>
internal sealed class ChatLobby : BasePopup
{
    private const float SecondsBetweenLooks = 1;

    private readonly Column players = new(10, new Insets(24, 16));
    private readonly ScrollView list;
    private readonly Label news = new() { Style = Lettering.Note, Wraps = true };
    private readonly List<(StressTestUser Manager, StressTestChat Chat)> guests = [];

    public ChatLobby()
    {
        list = new ScrollView { Content = players };
        Frame = Bench.Of("Chat lobby", list, new TextButton("A manager logs in", LogIn), news);
    }

    protected override void OnShown()
    {
        base.OnShown();
        Run(Follow());
    }

    protected override void OnDestroyed()
    {
        foreach (var (manager, chat) in guests)
        {
            chat.Dispose();
            _ = manager.DisposeAsync();
        }
        base.OnDestroyed();
    }

    /// <summary>Whoever came last stands at the end, in sight.</summary>
    private void UpdatePlayers(List<ChatState.Player> there)
    {
        // The answer can come after it was closed.
        if (Stage is null || players.Children.Select(static row => row.Name).SequenceEqual(there.Select(static player => player.Name))) return;
        players.DestroyChildren();
        foreach (var player in there)
            players.Add(new TextButton(player.Name, () => IClubComparison.Compare(player.Id)) { Name = player.Name, Weight = ButtonWeight.Outlined });
        Stage.Post(() => list.Offset = list.Range);
    }

    private void LogIn()
    {
        var target = StressTarget.Current;
        DebugTools.Instance.RunAlone("A manager logs in", async _ =>
        {
            var manager = await StressTestUser.LogIn(target);
            guests.Add((manager, await manager.EnterChat()));
            return "He is in the chat.";
        });
    }

    private IEnumerator<Wait> Follow()
    {
        while (true)
        {
            news.Text = DebugTools.Instance.LastWords;
            NetworkController.Instance.DebugChatState().Otherwise(static error => DebugTools.Instance.Say(error)).Then(state => UpdatePlayers(state.Players));
            yield return Wait.RealSeconds(SecondsBetweenLooks);
        }
    }
}
