using Quendrix.Engine.Input;
using SDL;
using static SDL.SDL3;

namespace Quendrix.Engine.Platform;

/// <summary>Shows a hand over what can be pressed and a caret over what can be typed in.</summary>
internal sealed unsafe class PointerShapes : IDisposable
{
    private readonly SDL_Cursor* arrow = SDL_CreateSystemCursor(SDL_SystemCursor.SDL_SYSTEM_CURSOR_DEFAULT);
    private readonly SDL_Cursor* hand = SDL_CreateSystemCursor(SDL_SystemCursor.SDL_SYSTEM_CURSOR_POINTER);
    private readonly SDL_Cursor* caret = SDL_CreateSystemCursor(SDL_SystemCursor.SDL_SYSTEM_CURSOR_TEXT);
    private SDL_Cursor* shown;

    public void Follow(PointerInput pointer)
    {
        var wanted = pointer.IsOverText ? caret : pointer.IsOverClickable ? hand : arrow;
        if (wanted == shown) return;
        shown = wanted;
        SDL_SetCursor(wanted);
    }

    public void Dispose()
    {
        SDL_DestroyCursor(arrow);
        SDL_DestroyCursor(hand);
        SDL_DestroyCursor(caret);
    }
}
