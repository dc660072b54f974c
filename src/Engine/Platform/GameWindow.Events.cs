using System.Numerics;
using Quendrix.Engine.Input;
using SDL;
using static SDL.SDL3;

namespace Quendrix.Engine.Platform;

public sealed unsafe partial class GameWindow
{
    private static readonly Vector2 Outside = new(-10_000);

    /// <summary>
    /// In nanoseconds. Nobody presses again this soon after letting go, but worn buttons do, and some window managers
    /// send a tap on a touch pad twice.
    /// </summary>
    private const ulong ShortestRelease = 5_000_000;

    /// <summary>
    /// When the button was let go, and when the game had done what it was pressed for. Some systems date what comes meanwhile only when the
    /// game listens again.
    /// </summary>
    private (ulong Sent, ulong Answered) release;

    /// <summary>Where the pointer went since the last frame. Some mice report a thousand moves a second.</summary>
    private Vector2? movedTo;

    /// <summary>Brings the window before the player, from wherever it is. Safe from any thread.</summary>
    internal static void CallBack()
    {
        var call = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_USER };
        SDL_PushEvent(&call);
    }

    /// <summary>Waits for events until the next frame is due; a paused game sleeps until it is woken.</summary>
    private void HandleEvents()
    {
        SDL_Event happened;
        while (!Stage.IsQuitting && SDL_WaitEventTimeout(&happened, Stage.IsPaused ? -1 : pacer.MillisecondsLeft))
        {
            pacer.Stir();
            Handle(happened);
        }
    }

    private void Handle(in SDL_Event happened)
    {
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                Stage.Quit();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                Stage.CloseWindow();
                break;
            case SDL_EventType.SDL_EVENT_USER:
                ComeBack();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
                LetGo();
                Pause(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED or SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED:
                place.BringIntoReach(window);
                Pause(false);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
                Stage.Picture.Invalidate();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOVED or SDL_EventType.SDL_EVENT_WINDOW_RESIZED:
                place.Remember(window);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                Stage.Keyboard.FinishComposing();
                Stage.FocusWindow(false);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                Stage.FocusWindow(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE:
                movedTo = Outside;
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                movedTo = ToPixels(happened.motion.x, happened.motion.y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP:
                HandleButton(happened.button);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                MovePointer();
                Stage.Pointer.Wheel(new Vector2(happened.wheel.x, happened.wheel.y));
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                HandleKey(happened.key);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                Stage.Keyboard.Type(happened.text.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                Stage.Keyboard.Compose(happened.edit.GetText() ?? "");
                break;
        }
    }

    private void ComeBack()
    {
        // A window that fills the screen would shrink by it.
        if (Stage.IsPaused) SDL_RestoreWindow(window);
        SDL_RaiseWindow(window);
    }

    private void Pause(bool paused)
    {
        Stage.Pause(paused);
        services.Sound.Pause(paused);
        if (!paused) pacer.Restart();
    }

    /// <summary>Nobody hears of a button that comes up over a minimised window. What was dragged goes back to its place.</summary>
    private void LetGo()
    {
        movedTo = Outside;
        MovePointer();
        Stage.Pointer.Release();
    }

    private void MovePointer()
    {
        if (movedTo is not { } position) return;
        movedTo = null;
        Stage.Pointer.Move(position);
    }

    private void HandleButton(in SDL_MouseButtonEvent button)
    {
        if (button.Button is not (SDLButton.SDL_BUTTON_LEFT or SDLButton.SDL_BUTTON_RIGHT)) return;
        movedTo = ToPixels(button.x, button.y);
        MovePointer();
        if (button.Button == SDLButton.SDL_BUTTON_RIGHT)
        {
            if (button.down) Stage.Pointer.AskForMenu();
            return;
        }
        if (!button.down)
        {
            Stage.Pointer.Release();
            release = (button.timestamp, SDL_GetTicksNS());
        }
        else if (!IsEcho(button.timestamp)) Stage.Pointer.Press();
    }

    private bool IsEcho(ulong pressed) => pressed - release.Sent <= ShortestRelease || pressed - release.Answered <= ShortestRelease;

    private void HandleKey(in SDL_KeyboardEvent pressed)
    {
        var key = SystemKeys.Find(pressed.key);
        // A held key goes on typing and moving; it doesn't press a button or close one page after the other.
        if (key == Key.Unknown || pressed.repeat && key is Key.Enter or Key.Space or Key.Escape or Key.F11) return;
        Stage.Keyboard.Press(new KeyPress(key, (pressed.mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0,
            (pressed.mod & SystemKeys.Command) != 0, (pressed.mod & SDL_Keymod.SDL_KMOD_ALT) != 0));
    }

    /// <summary>The system counts from the upper left, on some screens in units larger than a pixel.</summary>
    private Vector2 ToPixels(float x, float y)
    {
        var density = SDL_GetWindowPixelDensity(window);
        return new Vector2(x * density, Stage.PixelSize.Y - y * density);
    }
}
