using Quendrix.Engine.Platform;
using Quendrix.Harness;
using Quendrix.Showcase;
using SDL;
using static SDL.SDL3;

namespace Quendrix.Playthrough;

/// <summary>
/// The window was larger than this screen last time, and still opens with its title bar in reach. A window manager has to run, as that
/// draws the bar.
/// </summary>
public static unsafe class TitleBarVisit
{
    public static int Run()
    {
        var folder = DataFolder.PathOf("Quendrix Showcase");
        DataFolder.Create(folder);
        using (var preferences = new Preferences(Path.Combine(folder, "preferences.json"))) preferences.Set("Window", "0 0 5000 4000");
        return ShowcaseScene.Run();
    }

    public static void Play(PlayedWindow window)
    {
        window.WaitFor("Showcase");
        using var windows = SDL_GetWindows()!;
        SDL_Rect screen, place;
        int top, left, bottom, right;
        SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &screen);
        SDL_GetWindowPosition(windows[0], &place.x, &place.y);
        SDL_GetWindowSize(windows[0], &place.w, &place.h);
        if (!SDL_GetWindowBordersSize(windows[0], &top, &left, &bottom, &right) || top == 0) throw new PlayException("The window has no title bar.");
        window.Picture("title-bar");
        var isInReach = place.x >= left && place.y >= top && place.x + place.w + right <= screen.w && place.y + place.h + bottom <= screen.h;
        if (!isInReach) throw new PlayException($"The window reaches beyond the screen: {place.w} × {place.h} at {place.x}, {place.y}.");
    }
}
