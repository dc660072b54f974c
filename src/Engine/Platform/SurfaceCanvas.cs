using Quendrix.Engine.Drawing;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Quendrix.Engine.Platform;

/// <summary>Draws on the processor, straight into the window's own memory.</summary>
internal sealed unsafe class SurfaceCanvas(SDL_Window* window) : IWindowCanvas
{
    private readonly LayerPixels layerPixels = new();

    /// <summary>Holds the last drawing.</summary>
    private nint last;

    public void Show(StagePicture picture)
    {
        var surface = SDL_GetWindowSurface(window);
        if (surface is null) throw new InvalidOperationException($"The window gives no surface: {SDL_GetError()}");
        if (ColorTypeOf(surface->format) is { } colors) Draw(picture, surface, colors, isOverLast: surface->pixels == last);
        else DrawConverted(picture, surface);
        last = surface->pixels;
        SDL_UpdateWindowSurface(window);
    }

    public void Dispose() => layerPixels.Dispose();

    private static SKColorType? ColorTypeOf(SDL_PixelFormat format) => format switch
    {
        SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888 or SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888 => SKColorType.Bgra8888,
        SDL_PixelFormat.SDL_PIXELFORMAT_XBGR8888 or SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888 => SKColorType.Rgba8888,
        _ => null,
    };

    private void Draw(StagePicture picture, SDL_Surface* target, SKColorType colors, bool isOverLast = false)
    {
        var info = new SKImageInfo(target->w, target->h, colors, SKAlphaType.Opaque);
        using var surface = SKSurface.Create(info, target->pixels, target->pitch);
        picture.Draw(surface.Canvas, isOverLast, layerPixels);
    }

    /// <summary>For screens of 16 or 30 bits.</summary>
    private void DrawConverted(StagePicture picture, SDL_Surface* target)
    {
        var between = SDL_CreateSurface(target->w, target->h, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888);
        Draw(picture, between, SKColorType.Bgra8888);
        SDL_BlitSurface(between, null, target, null);
        SDL_DestroySurface(between);
    }
}
