using System.Numerics;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using SDL;
using static SDL.SDL3;

namespace Quendrix.Engine.Platform;

/// <summary>Opens the system's text input for the element that is typed in, and keeps the input method's window beside its caret.</summary>
internal sealed unsafe class SystemTextInput(SDL_Window* window)
{
    private ITextHandler? target;
    private Rect place;

    public void Follow(Stage stage)
    {
        if (stage.Keyboard.TextTarget != target) Switch(stage.Keyboard.TextTarget);
        if (target is not null && PlaceOf(target.CaretRect, stage) is var next && next != place) MoveTo(next);
    }

    private void Switch(ITextHandler? next)
    {
        target = next;
        place = default;
        // Ending it first also drops what an input method was composing for the last element.
        SDL_StopTextInput(window);
        if (next is not null) SDL_StartTextInput(window);
    }

    private void MoveTo(Rect next)
    {
        place = next;
        var area = new SDL_Rect { x = (int)next.X, y = (int)next.Y, w = Math.Max(1, (int)next.Width), h = Math.Max(1, (int)next.Height) };
        SDL_SetTextInputArea(window, &area, 0);
    }

    /// <summary>As the system counts: from the window's upper left, on some screens in units larger than a pixel.</summary>
    private Rect PlaceOf(Rect caret, Stage stage)
    {
        var density = SDL_GetWindowPixelDensity(window);
        var corner = stage.Pointer.ToScreen(new Vector2(caret.X, caret.YMax));
        var unit = stage.PixelsPerUnit / density;
        return new Rect(corner.X / density, (stage.PixelSize.Y - corner.Y) / density, caret.Width * unit, caret.Height * unit);
    }
}
