using System.Globalization;
using SDL;
using static SDL.SDL3;

namespace Quendrix.Engine.Platform;

/// <summary>Where the window was last time. A place that no screen shows any more is moved back, and so is a title bar out of reach.</summary>
internal sealed unsafe class WindowPlace(Preferences preferences)
{
    private const string Key = "Window";
    private const string MaximizedKey = "WindowMaximized";
    private const SDL_WindowFlags FullyShown = SDL_WindowFlags.SDL_WINDOW_FULLSCREEN | SDL_WindowFlags.SDL_WINDOW_MAXIMIZED;

    private bool isInReach;

    public void Restore(SDL_Window* window)
    {
        var last = Read();
        var screen = ScreenAround(window, last);
        Move(window, Fit(last ?? Middle(screen), screen));
        if (preferences.GetNumber(MaximizedKey) == 1) SDL_MaximizeWindow(window);
    }

    /// <summary>
    /// Some desktops put the borders around a window only when they show it, and those of one that fills the screen when it no longer does.
    /// </summary>
    public void BringIntoReach(SDL_Window* window)
    {
        if (isInReach || (SDL_GetWindowFlags(window) & FullyShown) != 0) return;
        SDL_SyncWindow(window);
        isInReach = true;
        var place = PlaceOf(window);
        var reachable = Fit(place, ScreenAround(window, place));
        if ((reachable.x, reachable.y, reachable.w, reachable.h) == (place.x, place.y, place.w, place.h)) return;
        // A window manager may leave alone a frame that is to go just where the picture in it was.
        SDL_SetWindowPosition(window, reachable.x, reachable.y + 1);
        Move(window, reachable);
    }

    public void Remember(SDL_Window* window)
    {
        var flags = SDL_GetWindowFlags(window);
        const SDL_WindowFlags special = SDL_WindowFlags.SDL_WINDOW_FULLSCREEN | SDL_WindowFlags.SDL_WINDOW_MINIMIZED;
        if ((flags & special) != 0) return;
        var isMaximized = flags.HasFlag(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED);
        preferences.Set(MaximizedKey, isMaximized ? 1 : 0);
        if (isMaximized) return;
        var now = PlaceOf(window);
        preferences.Set(Key, string.Create(CultureInfo.InvariantCulture, $"{now.x} {now.y} {now.w} {now.h}"));
    }

    private static SDL_Rect PlaceOf(SDL_Window* window)
    {
        SDL_Rect place;
        SDL_GetWindowPosition(window, &place.x, &place.y);
        SDL_GetWindowSize(window, &place.w, &place.h);
        return place;
    }

    private static void Move(SDL_Window* window, SDL_Rect place)
    {
        SDL_SetWindowSize(window, place.w, place.h);
        SDL_SetWindowPosition(window, place.x, place.y);
    }

    /// <summary>What the screen has for the window without its borders, as far as they are known.</summary>
    private static SDL_Rect ScreenAround(SDL_Window* window, SDL_Rect? place)
    {
        var display = place is { } rect ? SDL_GetDisplayForRect(&rect) : SDL_GetPrimaryDisplay();
        SDL_Rect screen;
        SDL_GetDisplayUsableBounds(display, &screen);
        int top, left, bottom, right;
        if (!SDL_GetWindowBordersSize(window, &top, &left, &bottom, &right)) return screen;
        return new SDL_Rect { x = screen.x + left, y = screen.y + top, w = screen.w - left - right, h = screen.h - top - bottom };
    }

    private static SDL_Rect Fit(SDL_Rect place, SDL_Rect screen)
    {
        place.w = Math.Min(place.w, screen.w);
        place.h = Math.Min(place.h, screen.h);
        place.x = Math.Clamp(place.x, screen.x, screen.x + screen.w - place.w);
        place.y = Math.Clamp(place.y, screen.y, screen.y + screen.h - place.h);
        return place;
    }

    /// <summary>A wide window that leaves some of the desktop in sight.</summary>
    private static SDL_Rect Middle(SDL_Rect screen)
    {
        var height = Math.Min(screen.h * 4 / 5, screen.w * 4 / 5 * 9 / 16);
        var width = height * 16 / 9;
        return new SDL_Rect { x = screen.x + (screen.w - width) / 2, y = screen.y + (screen.h - height) / 2, w = width, h = height };
    }

    private SDL_Rect? Read()
    {
        var numbers = preferences.GetText(Key).Split(' ')
            .Select(static text => int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : 0).ToArray();
        if (numbers is not [var x, var y, > 0 and var width, > 0 and var height]) return null;
        return new SDL_Rect { x = x, y = y, w = width, h = height };
    }
}
