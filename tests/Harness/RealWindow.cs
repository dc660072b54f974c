using Quendrix.Engine;
using SkiaSharp;

namespace Quendrix.Harness;

/// <summary>
/// The window of a program that runs for real, with a person in front of it. The person has a thread of their own: the game stands
/// still while they act, and they wait while it does a frame.
/// </summary>
public sealed class RealWindow : PlayedWindow
{
    /// <summary>An empty window has few: its own, that of the screen around it, and those of the mouse.</summary>
    private const int FewestColours = 20;

    private static readonly TimeSpan LongestFrame = TimeSpan.FromSeconds(30);

    private readonly SemaphoreSlim turnOfPerson = new(0);
    private readonly SemaphoreSlim turnOfGame = new(0);

    private RealWindow(Task<Stage> opening)
    {
        if (!opening.Wait(LongestFrame)) throw new PlayException("No window opened.");
        Stage = Stage.Current = opening.Result;
        Stage.Post(WaitForPerson);
        WaitForGame();
    }

    public override Stage Stage { get; }

    protected override string PictureFolder => Path.Combine(base.PictureFolder, "window");

    /// <summary>Runs a program on this thread while a person plays it, who closes the window at the end.</summary>
    /// <exception cref="PlayException">It ended badly or by itself, or logged an error, or a person couldn't do what was asked.</exception>
    public static void Play(Func<int> program, Action<RealWindow> play)
    {
        ErrorLog.Start();
        var opening = new TaskCompletionSource<Stage>();
        Stage.Begun += stage => opening.TrySetResult(stage);
        var playing = Task.Factory.StartNew(() => new RealWindow(opening.Task).PlayToTheEnd(play), TaskCreationOptions.LongRunning);
        var code = program();
        if (code != 0) throw new PlayException($"The program ended with code {code}.");
        if (!playing.ContinueWith(static _ => { }).Wait(LongestFrame / 2)) throw new PlayException("The window closed by itself.");
        playing.GetAwaiter().GetResult();
        ErrorLog.Finish();
    }

    /// <summary>What the virtual screen shows, so that a picture that never reached the window is found out.</summary>
    public override SKBitmap Snapshot()
    {
        Pass(0.1f);
        var picture = VirtualScreen.Read() ?? base.Snapshot();
        if (ColoursOf(picture) < FewestColours) throw new PlayException("The window is empty.");
        return picture;
    }

    protected override void Frame()
    {
        Stage.Post(WaitForPerson);
        turnOfGame.Release();
        WaitForGame();
    }

    /// <summary>Looks at a point here and there only, so that the mouse counts for little.</summary>
    private static int ColoursOf(SKBitmap picture) => picture.Pixels.Where(static (_, i) => i % 97 == 0).Distinct().Count();

    private void PlayToTheEnd(Action<RealWindow> play)
    {
        try
        {
            play(this);
        }
        finally
        {
            Stage.Quit();
            turnOfGame.Release();
        }
    }

    private void WaitForPerson()
    {
        turnOfPerson.Release();
        turnOfGame.Wait();
    }

    private void WaitForGame()
    {
        if (!turnOfPerson.Wait(LongestFrame)) throw new PlayException("The window stands still.");
    }
}
