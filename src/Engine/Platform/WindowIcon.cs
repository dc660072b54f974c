using Quendrix.Engine.Drawing;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Quendrix.Engine.Platform;

/// <summary>The sprite "logo" in the title and the task bar, for a game that has one.</summary>
internal static unsafe class WindowIcon
{
    private const string Name = "logo";
    private const int Size = 128;

    public static void Set(SDL_Window* window, SpriteStore sprites)
    {
        if (!sprites.Has(Name)) return;
        using var drawing = SKSurface.Create(new SKImageInfo(Size, Size, SKColorType.Bgra8888, SKAlphaType.Premul));
        var logo = sprites[Name];
        logo.Draw(drawing.Canvas, SKRect.Create(Size, Size).AspectFit(new SKSize(logo.NaturalSize.X, logo.NaturalSize.Y)));
        var icon = SDL_CreateSurface(Size, Size, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888);
        drawing.ReadPixels(new SKImageInfo(Size, Size, SKColorType.Bgra8888, SKAlphaType.Unpremul), icon->pixels, icon->pitch, 0, 0);
        SDL_SetWindowIcon(window, icon);
        SDL_DestroySurface(icon);
    }
}
