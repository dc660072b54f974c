using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Quendrix.Engine.Platform;

/// <summary>
/// A real window with a game in it. It moves the game on 60 times a second, and draws only when something changed.
/// At its end it saves the preferences and stops the sound.
/// </summary>
public sealed unsafe partial class GameWindow : IDisposable
{
    private const int SmallestWidth = 400;
    private const int SmallestHeight = 300;

    /// <summary>Whoever misses as much as this was away.</summary>
    private static readonly TimeSpan ShortestAbsence = TimeSpan.FromMinutes(1);

    private readonly StageServices services;
    private readonly FramePacer pacer;
    private readonly WindowPlace place;
    private readonly PointerShapes pointerShapes;
    private readonly SystemTextInput textInput;
    private SDL_Window* window;
    private IWindowCanvas canvas;
    private bool isInFrame;

    /// <exception cref="CannotStartException">There is no display.</exception>
    public GameWindow(string title, StageServices services)
    {
        this.services = services;
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"u8);
        SDL_SetHint(SDL_HINT_QUIT_ON_LAST_WINDOW_CLOSE, "0"u8);
        // A manager at rest on a page is no film: his screen may lock, and his desktop keeps its effects.
        SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1"u8);
        SDL_SetHint(SDL_HINT_VIDEO_X11_NET_WM_BYPASS_COMPOSITOR, "0"u8);
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new CannotStartException($"""
                No window can be opened: {SDL_GetError()}.
                The game needs a desktop with a display. To run it unseen, set SDL_VIDEO_DRIVER=offscreen.
                """);
        place = new WindowPlace(services.Preferences);
        canvas = OpenWithGraphicsCard(title) ?? OpenPlain(title);
        pointerShapes = new PointerShapes();
        textInput = new SystemTextInput(window);
        pacer = new FramePacer(services.Time);
        Stage = new Stage(services);
        Stage.Keyboard.CompositionTaken += () => SDL_ClearComposition(window);
        Stage.Keyboard.Unclaimed += press =>
        {
            if (press.Key == Input.Key.F11) SwitchFullScreen();
        };
    }

    public Stage Stage { get; }

    /// <summary>Begins a game and stays with it until it quits.</summary>
    public void Run(Action<Stage> begin)
    {
        using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, QuitSoon);
        using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, QuitSoon);
        using var consoleClosed = PosixSignalRegistration.Create(PosixSignal.SIGHUP, QuitSoon);
        using var resizing = new LiveResize(Frame);
        FitStage();
        begin(Stage);
        Frame();
        // Only now, as the first picture would wait while it is drawn.
        WindowIcon.Set(window, services.Sprites);
        for (HandleEvents(); !Stage.IsQuitting; HandleEvents())
            if (!Stage.IsPaused) Frame();
    }

    public void Dispose()
    {
        Stage.Close();
        services.Preferences.Dispose();
        (services.Sound as IDisposable)?.Dispose();
        (services.Desktop as IDisposable)?.Dispose();
        pointerShapes.Dispose();
        canvas.Dispose();
        SDL_DestroyWindow(window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    private void QuitSoon(PosixSignalContext signal)
    {
        signal.Cancel = true;
        // When a console is closed, Windows ends the program as soon as this returns.
        services.Preferences.Save();
        var quit = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_QUIT };
        SDL_PushEvent(&quit);
    }

    private IWindowCanvas OpenPlain(string title)
    {
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
        OpenWindow(title, 0);
        if (window is null) throw new CannotStartException($"The window can't be opened: {SDL_GetError()}.");
        return new SurfaceCanvas(window);
    }

    private IWindowCanvas? OpenWithGraphicsCard(string title)
    {
        if (!GraphicsCard.IsUsable()) return null;
        OpenWindow(title, SDL_WindowFlags.SDL_WINDOW_OPENGL);
        if (window is null) return null;
        if (OpenGlCanvas.TryOpen(window) is { } canvas) return canvas;
        SDL_DestroyWindow(window);
        return null;
    }

    private void OpenWindow(string title, SDL_WindowFlags kind)
    {
        const SDL_WindowFlags flags = SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY
            | SDL_WindowFlags.SDL_WINDOW_HIDDEN;
        window = SDL_CreateWindow(title, SmallestWidth, SmallestHeight, flags | kind);
        if (window is null) return;
        SDL_SetWindowMinimumSize(window, SmallestWidth, SmallestHeight);
        place.Restore(window);
        SDL_ShowWindow(window);
        place.BringIntoReach(window);
    }

    private void FitStage()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        if (Stage.PixelSize != new System.Numerics.Vector2(width, height)) Stage.Resize(width, height);
    }

    private void Frame()
    {
        // While the player drags the window's edge, frames are asked for from inside the event queue.
        if (isInFrame) return;
        isInFrame = true;
        FitStage();
        MovePointer();
        var seconds = pacer.Begin();
        if (pacer.WallTime > ShortestAbsence) Stage.CatchUp(pacer.WallTime);
        Stage.Frame(seconds);
        pointerShapes.Follow(Stage.Pointer);
        textInput.Follow(Stage);
        if (Stage.Picture.IsStale) Draw();
        isInFrame = false;
    }

    private void Draw()
    {
        canvas.Show(Stage.Picture);
        pacer.Stir();
    }

    private void SwitchFullScreen()
    {
        var isFull = SDL_GetWindowFlags(window).HasFlag(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN);
        SDL_SetWindowFullscreen(window, !isFull);
    }
}
