using Quendrix.Engine;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Debug;

/// <summary>
/// Opens the developers' tools by F1, or by the button in the corner. It is there only when the program was started for
/// developers.
/// </summary>
public sealed class DebugTools : Singleton<DebugTools>
{
    private const int AboveAll = 40;
    private const string TabKey = "DebugTab";

    private string? running;
    private TextButton? button;

    public Handlers<Action<string>> Said { get; } = [];

    /// <summary>What the last tool had to say.</summary>
    public string LastWords { get; private set; } = "What a tool has to say stands here.";

    /// <summary>What the developer has typed for the next tool.</summary>
    internal string TextParam { get; set; } = "";

    /// <summary>Whoever tries something opens the same tools again and again, also after a restart.</summary>
    internal int LastTab
    {
        get => Stage!.Services.Preferences.GetNumber(TabKey);
        set => Stage!.Services.Preferences.Set(TabKey, value);
    }

    public void Say(string text)
    {
        LastWords = text;
        Log.Info($"DebugTools: {text}");
        foreach (var hear in Said) hear(text);
    }

    /// <summary>Does long work beside the game. One at a time, as they would falsify each other's figures and files.</summary>
    /// <param name="work">Gets something with which it can tell how far it is.</param>
    /// <returns>False: another one still runs, and nothing has begun.</returns>
    internal bool RunAlone(string name, Func<Action<string>, Task<string>> work)
    {
        if (running is not null)
        {
            Say($"\"{running}\" still runs. Wait for its end.");
            return false;
        }
        running = name;
        Say($"{name} …");
        var stage = Stage!;
        Task.Run(() => work(text => stage.Post(() => Say($"{name}: {text} …")))).ContinueWith(done => stage.Post(() =>
        {
            running = null;
            Say(done.IsCompletedSuccessfully ? done.Result : $"{name} failed: {done.Exception?.InnerException?.Message}");
        }), TaskScheduler.Default);
        return true;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Stage!.Keyboard.Unclaimed += OpenByKey;
        button = Stage.Kept.Add(new TextButton("F1", Open)
        {
            Place = Place.BottomLeft(0, 0, 76, 44), Order = AboveAll, Weight = ButtonWeight.Outlined, Opacity = 0.7f,
        });
    }

    protected override void OnDestroyed()
    {
        Stage!.Keyboard.Unclaimed -= OpenByKey;
        button?.Destroy();
    }

    private static void Open()
    {
        if (UIManager.inst is { } popups && popups.GetPopup<DebugPopup>() is null) popups.Show(new DebugPopup());
    }

    private static void OpenByKey(KeyPress press)
    {
        if (press.Key == Key.F1) Open();
    }
}
