using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using SDL;
using static SDL.SDL3;

namespace Quendrix.Engine.Platform;

/// <summary>Opens the system's text input for the element that is typed in, and keeps the input method's window beside its caret.</summary>
internal sealed unsafe class SystemTextInput(SDL_Window* window)
{
    private ITextHandler? target;
    private Rect caret;

    public void Follow(Stage stage)
    {
        if (stage.Keyboard.TextTarget != target) Switch(stage.Keyboard.TextTarget);
        if (target is not null && target.CaretRect != caret) MoveTo(target.CaretRect, stage);
    }

    private void Switch(ITextHandler? next)
    {
        target = next;
        caret = default;
        // Ending it first also drops what an input method was composing for the last element.
        SDL_StopTextInput(window);
        if (next is not null) SDL_StartTextInput(window);
    }

    private void MoveTo(Rect place, Stage stage)
    {
        caret = place;
        var density = SDL_GetWindowPixelDensity(window);
        var corner = stage.Pointer.ToScreen(new System.Numerics.Vector2(place.X, place.YMax));
        var unit = stage.PixelsPerUnit / density;
        var area = new SDL_Rect
        {
            x = (int)(corner.X / density),
            y = (int)((stage.PixelSize.Y - corner.Y) / density),
            w = Math.Max(1, (int)(place.Width * unit)),
            h = Math.Max(1, (int)(place.Height * unit)),
        };
        SDL_SetTextInputArea(window, &area, 0);
    }
}
