using System.Globalization;
using SDL;
using static SDL.SDL3;

namespace Quendrix.Engine.Platform;

/// <summary>Where the window was last time. A place that no screen shows any more is moved back.</summary>
internal sealed unsafe class WindowPlace(Preferences preferences)
{
    private const string Key = "Window";
    private const string MaximizedKey = "WindowMaximized";

    public void Restore(SDL_Window* window)
    {
        var last = Read();
        var display = last is { } rect ? SDL_GetDisplayForRect(&rect) : SDL_GetPrimaryDisplay();
        SDL_Rect screen;
        SDL_GetDisplayUsableBounds(display, &screen);
        int top, left, bottom, right;
        if (SDL_GetWindowBordersSize(window, &top, &left, &bottom, &right))
            screen = new SDL_Rect { x = screen.x + left, y = screen.y + top, w = screen.w - left - right, h = screen.h - top - bottom };
        var place = Fit(last ?? Middle(screen), screen);
        SDL_SetWindowSize(window, place.w, place.h);
        SDL_SetWindowPosition(window, place.x, place.y);
        if (preferences.GetNumber(MaximizedKey) == 1) SDL_MaximizeWindow(window);
    }

    public void Remember(SDL_Window* window)
    {
        var flags = SDL_GetWindowFlags(window);
        const SDL_WindowFlags special = SDL_WindowFlags.SDL_WINDOW_FULLSCREEN | SDL_WindowFlags.SDL_WINDOW_MINIMIZED;
        if ((flags & special) != 0) return;
        var isMaximized = flags.HasFlag(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED);
        preferences.Set(MaximizedKey, isMaximized ? 1 : 0);
        if (isMaximized) return;
        SDL_Rect now;
        SDL_GetWindowPosition(window, &now.x, &now.y);
        SDL_GetWindowSize(window, &now.w, &now.h);
        preferences.Set(Key, string.Create(CultureInfo.InvariantCulture, $"{now.x} {now.y} {now.w} {now.h}"));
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
