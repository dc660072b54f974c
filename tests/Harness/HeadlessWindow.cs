using System.Diagnostics;
using Microsoft.Extensions.Time.Testing;
using Quendrix.Engine;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Platform;
using Quendrix.Engine.Text;

namespace Quendrix.Harness;

/// <summary>
/// A window that nobody sees, on a machine of its own with its own clock. Time passes as fast as frames can be worked out.
/// </summary>
public class HeadlessWindow : PlayedWindow, IDisposable
{
    private const float FrameSeconds = 1 / 60f;

    private readonly Stopwatch sinceFrame = Stopwatch.StartNew();

    /// <param name="clock">Shared with others who live in the same time, as a server.</param>
    /// <param name="change">Replaces some of the machine: <c>machine => machine with { Web = … }</c>.</param>
    public HeadlessWindow(FakeTimeProvider? clock = null, Func<StageServices, StageServices>? change = null)
    {
        ErrorLog.Start();
        Clock = clock ?? new FakeTimeProvider(new DateTimeOffset(2026, 3, 14, 9, 0, 0, TimeSpan.Zero));
        var machine = Machine();
        Stage = new Stage(change?.Invoke(machine) ?? machine);
    }

    public override Stage Stage { get; }

    /// <summary>Moves with the frames. To jump, call its Advance.</summary>
    public FakeTimeProvider Clock { get; }

    public HeadlessDesktop Desktop { get; } = new();

    public SilentSound Sound { get; } = new();

    /// <summary>Where the program keeps its files; gone with the window.</summary>
    public string Folder { get; } = Directory.CreateTempSubdirectory("quendrix-").FullName;

    /// <summary>What the window shows of texts that have too little room.</summary>
    public IEnumerable<string> CutTexts =>
        Stage.Nodes(includeHidden: false).OfType<TextBlock>().Where(static text => text.IsCut).Select(static text => text.ShownText);

    public void Resize(int width, int height)
    {
        Stage.Resize(width, height);
        Frame();
    }

    public void Frames(int count, float seconds = FrameSeconds)
    {
        for (var i = 0; i < count; i++) Frame(seconds);
    }

    public virtual void Dispose()
    {
        Stage.Close();
        Stage.Services.Preferences.Dispose();
        Directory.Delete(Folder, recursive: true);
        GC.SuppressFinalize(this);
    }

    protected override void Frame()
    {
        if (AwaitsAnswer) Rest();
        Frame(AwaitsAnswer ? Math.Min(FrameSeconds, (float)sinceFrame.Elapsed.TotalSeconds) : FrameSeconds);
    }

    protected override void Rest() => Thread.Sleep(1);

    protected override void Look()
    {
        base.Look();
        if (AwaitsAnswer) WaitUntil(() => !AwaitsAnswer, what: "an answer");
    }

    private void Frame(float seconds)
    {
        sinceFrame.Restart();
        Clock.Advance(TimeSpan.FromSeconds(seconds));
        Stage.Frame(seconds);
    }

    private StageServices Machine()
    {
        var assets = AssetFolder.BesideProgram;
        return new StageServices
        {
            Time = Clock,
            Assets = assets,
            DataFolder = Folder,
            Preferences = new Preferences(Path.Combine(Folder, "preferences"), Clock),
            Desktop = Desktop,
            Sound = Sound,
            Web = new NoWeb(),
            Fonts = new FontStore(assets),
            Sprites = new SpriteStore(assets),
        };
    }
}
