using System.Numerics;
using System.Runtime.InteropServices;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Platform;
using Quendrix.Engine.Routines;
using Quendrix.Engine.Tests.Input;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Harness;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Quendrix.Engine.Tests.Platform;

/// <summary>A real window, on a display that nobody sees.</summary>
[TestClass(DisableParallelization = true)]
public sealed unsafe class GameWindowTests : IDisposable
{
    private readonly HeadlessWindow machine = new();
    private readonly SleepyTime time = new();

    /// <summary>Events pushed in one frame may take another to arrive.</summary>
    private static Wait Moment => Wait.RealSeconds(0.1);

    public GameWindowTests() => SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);

    private Preferences Preferences => machine.Stage.Services.Preferences;

    public void Dispose() => machine.Dispose();

    [Fact]
    public void What_the_system_reports_reaches_the_game()
    {
        var button = new PlainButton("press") { Place = Place.TopLeft(100, 100, 200, 60) };
        var field = new InputField { Place = Place.TopLeft(100, 300, 200, 60) };
        var typed = "";
        var watcher = new FocusWatcher();
        Play(Act(), button, field, watcher);
        Assert.Equal((1, "hélloん"), (button.Clicks, typed));
        Assert.Equal([false, true], watcher.Changes.TakeLast(2));

        IEnumerator<Wait> Act()
        {
            // The first frame takes long, and what is pressed right after it counts as an echo.
            yield return Moment;
            Tap(150, 130);
            yield return Moment;
            Tap(150, 330);
            yield return Moment;
            Type("héllo!");
            Send(SDL_EventType.SDL_EVENT_KEY_DOWN, static (ref happened) => happened.key.key = SDL_Keycode.SDLK_BACKSPACE);
            Compose("ん");
            Send(SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST);
            Send(SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED);
            yield return Moment;
            typed = field.Text;
        }
    }

    [Fact]
    public void A_worn_button_clicks_once()
    {
        var button = new PlainButton("buy") { Place = Place.TopLeft(100, 100, 200, 60) };
        Play(Act(), button);
        Assert.Equal(2, button.Clicks);

        IEnumerator<Wait> Act()
        {
            Tap(150, 130, millisecondsFromNow: 1000);
            Tap(150, 130, millisecondsFromNow: 1001);
            Tap(150, 130, millisecondsFromNow: 10_000);
            yield return Moment;
        }
    }

    [Fact]
    public void It_clicks_once_also_where_its_second_press_is_dated_after_the_work_of_the_first()
    {
        var clicks = 0;
        var button = new Button { Place = Place.TopLeft(100, 100, 200, 60) };
        button.Clicked.Add(() =>
        {
            clicks++;
            Thread.Sleep(30);
            Tap(150, 130, millisecondsFromNow: 1);
        });
        Play(Act(), button);
        Assert.Equal(1, clicks);

        IEnumerator<Wait> Act()
        {
            Tap(150, 130);
            yield return Moment;
        }
    }

    [Fact]
    public void A_picture_is_drawn_only_when_something_changed()
    {
        var canvas = new CountingCanvas();
        var (atRest, changed) = (0, 0);
        Play(Act(), canvas);
        Assert.Equal((0, 1), (atRest, changed));

        IEnumerator<Wait> Act()
        {
            yield return Moment;
            var before = canvas.Drawings;
            for (var i = 0; i < 10; i++) yield return Wait.Frame;
            atRest = canvas.Drawings - before;
            canvas.Redraw();
            for (var i = 0; i < 3; i++) yield return Wait.Frame;
            changed = canvas.Drawings - before;
        }
    }

    [Fact]
    public void A_minimised_game_stands_still()
    {
        var framesMeanwhile = -1L;
        Play(Act());
        Assert.Equal(0, framesMeanwhile);

        IEnumerator<Wait> Act()
        {
            yield return Wait.Frame;
            var stage = Stage.Current;
            var (frame, seconds) = (stage.FrameNumber, stage.GameSeconds);
            Send(SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED);
            Task.Delay(300).ContinueWith(_ =>
            {
                framesMeanwhile = stage.IsPaused ? stage.FrameNumber - frame : -1;
                Send(SDL_EventType.SDL_EVENT_WINDOW_RESTORED);
            });
            yield return Wait.Frame;
            Assert.False(stage.IsPaused);
            Assert.InRange(stage.GameSeconds - seconds, 0, 0.29);
        }
    }

    [Fact]
    public void Minimising_ends_a_drag_where_it_began()
    {
        var log = new List<string>();
        var player = new DragTeller(log) { Name = "player", Place = Place.TopLeft(100, 100, 200, 60) };
        var team = new DragTeller(log) { Name = "team", Place = Place.TopLeft(100, 300, 200, 60) };
        Play(Act(), team, player);
        Assert.Contains("player drag ended", log);
        Assert.DoesNotContain(log, static line => line.StartsWith("team drop"));

        static IEnumerator<Wait> Act()
        {
            yield return Moment;
            Point(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, 150, 130);
            yield return Moment;
            Point(SDL_EventType.SDL_EVENT_MOUSE_MOTION, 150, 330);
            yield return Moment;
            Send(SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED);
            Send(SDL_EventType.SDL_EVENT_WINDOW_RESTORED);
            yield return Moment;
            Tap(150, 330);
            yield return Moment;
        }
    }

    [Fact]
    public void The_screen_may_sleep_unless_the_game_asks()
    {
        var maySleep = new List<bool>();
        Play(Act());
        Assert.Equal([true, false], maySleep);

        IEnumerator<Wait> Act()
        {
            maySleep.Add(SDL_ScreenSaverEnabled());
            _ = new SdlDesktop("device") { StaysAwake = true };
            maySleep.Add(SDL_ScreenSaverEnabled());
            yield break;
        }
    }

    [Fact]
    public void A_window_stays_open_while_the_player_has_to_decide()
    {
        Play(Act());

        static IEnumerator<Wait> Act()
        {
            var stage = Stage.Current;
            var mayClose = false;
            stage.MayClose = () => mayClose;
            Send(SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED);
            yield return Wait.Seconds(0.1f);
            Assert.False(stage.IsQuitting);
            mayClose = true;
            Send(SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED);
            yield return Wait.Seconds(0.1f);
            Assert.Fail("The window is still open.");
        }
    }

    [Fact]
    public void A_minimised_game_can_be_closed()
    {
        var stoodStill = false;
        using var rescue = new Timer(_ =>
        {
            stoodStill = true;
            Send(SDL_EventType.SDL_EVENT_WINDOW_RESTORED);
        }, null, TimeSpan.FromSeconds(30), Timeout.InfiniteTimeSpan);
        Play(Act());
        Assert.False(stoodStill);

        static IEnumerator<Wait> Act()
        {
            yield return Wait.Frame;
            Send(SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED);
            Send(SDL_EventType.SDL_EVENT_QUIT);
            yield return Wait.While(static () => true);
        }
    }

    [Theory]
    [InlineData(8, 8)]
    [InlineData(-3, 3)]
    [InlineData(0.01, 0)]
    public void A_machine_that_slept_or_got_another_time_was_away(double hours, double awayFor)
    {
        var sleeper = new Sleeper();
        Play(Act(), sleeper);
        Assert.Equal(awayFor, sleeper.AwayFor.TotalHours, 0.1);

        IEnumerator<Wait> Act()
        {
            yield return Wait.Frame;
            time.Slept = TimeSpan.FromHours(hours);
            yield return Wait.Frame;
            yield return Wait.Frame;
        }
    }

    [Theory]
    [InlineData("20 30 640 480", 640, 480)]
    [InlineData("9000 9000 640 480", 640, 480)]
    [InlineData("0 0 90000 480", 1024, 480)]
    [InlineData("0 0 10 10", 400, 300)]
    public void The_window_opens_where_it_was_as_far_as_the_screen_allows(string remembered, int width, int height)
    {
        Preferences.Set("Window", remembered);
        var size = Vector2.Zero;
        Play(Act());
        Assert.Equal(new Vector2(width, height), size);

        IEnumerator<Wait> Act()
        {
            size = Stage.Current.PixelSize;
            yield break;
        }
    }

    private static void Tap(float x, float y, ulong millisecondsFromNow = 0)
    {
        Point(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, x, y, millisecondsFromNow);
        Point(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP, x, y, millisecondsFromNow);
    }

    private static void Point(SDL_EventType type, float x, float y, ulong millisecondsFromNow = 0) => Send(type, (ref happened) =>
    {
        var pixels = Stage.Current.PixelsPerUnit;
        if (type == SDL_EventType.SDL_EVENT_MOUSE_MOTION)
        {
            (happened.motion.x, happened.motion.y) = (x * pixels, y * pixels);
            return;
        }
        happened.button.timestamp = SDL_GetTicksNS() + millisecondsFromNow * 1_000_000;
        happened.button.button = 1;
        happened.button.down = type == SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN;
        (happened.button.x, happened.button.y) = (x * pixels, y * pixels);
    });

    private static void Send(SDL_EventType type, Filler? fill = null)
    {
        var happened = new SDL_Event { type = (uint)type };
        fill?.Invoke(ref happened);
        SDL_PushEvent(&happened);
    }

    private static void Type(string text) =>
        Send(SDL_EventType.SDL_EVENT_TEXT_INPUT, (ref happened) => happened.text.text = Copy(text));

    private static void Compose(string text) =>
        Send(SDL_EventType.SDL_EVENT_TEXT_EDITING, (ref happened) => happened.edit.text = Copy(text));

    private static byte* Copy(string text) => (byte*)Marshal.StringToCoTaskMemUTF8(text);

    private void Play(IEnumerator<Wait> script, params Element[] elements)
    {
        using var window = new GameWindow("Test", machine.Stage.Services with { Time = time });
        window.Run(stage =>
        {
            foreach (var element in elements) stage.Kept.Add(element);
            stage.Kept.Run(QuitAfter(stage, script));
        });
    }

    private static IEnumerator<Wait> QuitAfter(Stage stage, IEnumerator<Wait> script)
    {
        try
        {
            while (script.MoveNext()) yield return script.Current;
        }
        finally
        {
            stage.Quit();
        }
    }

    private delegate void Filler(ref SDL_Event happened);

    /// <summary>Its wall clock went on while the machine slept, the one that counts up didn't.</summary>
    private sealed class SleepyTime : TimeProvider
    {
        public TimeSpan Slept { get; set; }

        public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + Slept;
    }

    private sealed class Sleeper : Element, IPauseAware
    {
        public TimeSpan AwayFor { get; private set; }

        public void PauseChanged(bool paused)
        {
            if (!paused) AwayFor += Stage!.LastPause;
        }
    }

    private sealed class FocusWatcher : Element, IWindowFocusAware
    {
        public List<bool> Changes { get; } = [];

        public void WindowFocusChanged(bool focused) => Changes.Add(focused);
    }

    private sealed class CountingCanvas : Element
    {
        public CountingCanvas() => Place = Place.Fill;

        public int Drawings { get; private set; }

        protected override void Draw(SKCanvas canvas, Vector2 size) => Drawings++;
    }
}
