using Quendrix.Engine.Drawing;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Quendrix.Engine.Platform;

/// <summary>Draws on the graphics card.</summary>
internal sealed unsafe class OpenGlCanvas : IWindowCanvas
{
    private const uint Rgba8 = 0x8058;

    private readonly SDL_Window* window;
    private readonly SDL_GLContextState* context;
    private readonly GRContext skia;

    private OpenGlCanvas(SDL_Window* window, SDL_GLContextState* context, GRContext skia)
    {
        this.window = window;
        this.context = context;
        this.skia = skia;
        SDL_GL_SetSwapInterval(1);
    }

    /// <summary>Null when the driver can't do what is needed.</summary>
    public static OpenGlCanvas? TryOpen(SDL_Window* window)
    {
        var context = SDL_GL_CreateContext(window);
        if (context is null) return null;
        using var functions = GRGlInterface.Create(FindFunction);
        if (functions is not null && GRContext.CreateGl(functions) is { } skia) return new OpenGlCanvas(window, context, skia);
        SDL_GL_DestroyContext(context);
        return null;
    }

    public void Show(StagePicture picture)
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        using var target = new GRBackendRenderTarget(width, height, 0, 8, new GRGlFramebufferInfo(0, Rgba8));
        using var surface = SKSurface.Create(skia, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
        picture.Draw(surface.Canvas);
        surface.Flush();
        skia.Submit();
        SDL_GL_SwapWindow(window);
    }

    public void Dispose()
    {
        skia.Dispose();
        SDL_GL_DestroyContext(context);
    }

    /// <summary>Under X11 Skia takes any answer to an EGL name for a sign that it runs on EGL, and crashes.</summary>
    private static nint FindFunction(string name) =>
        name.StartsWith("egl", StringComparison.Ordinal) ? 0 : SDL_GL_GetProcAddress(name);
}
