using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Quendrix.Engine.Platform;

/// <summary>
/// Tells whether the machine has a real graphics card. Drawing by OpenGL without one is slower than on the processor directly.
/// </summary>
internal static unsafe class GraphicsCard
{
    private const uint GL_RENDERER = 0x1F01;

    private static readonly string[] SoftwareRenderers =
        ["llvmpipe", "softpipe", "swrast", "swiftshader", "software", "gdi generic", "basic render"];

    /// <summary>Overrides the choice with 0 or 1, for machines whose driver has faults.</summary>
    private static string? Wish => Environment.GetEnvironmentVariable("QUENDRIX_GPU");

    /// <summary>As its driver calls it; null when none was found.</summary>
    public static string? Name { get; private set; }

    public static bool IsUsable()
    {
        if (Wish == "0") return false;
        if (Wish != "1" && OperatingSystem.IsLinux() && !Directory.Exists("/dev/dri") && !File.Exists("/dev/nvidia0")) return false;
        Name = ReadName();
        return Name is not null && (Wish == "1" || IsReal(Name));
    }

    private static bool IsReal(string renderer) =>
        !SoftwareRenderers.Any(name => renderer.Contains(name, StringComparison.OrdinalIgnoreCase));

    public static void AskForCoreProfile()
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
    }

    private static string? ReadName()
    {
        AskForCoreProfile();
        var window = SDL_CreateWindow("", 16, 16, SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_HIDDEN);
        if (window is null) return null;
        var context = SDL_GL_CreateContext(window);
        var name = context is null ? null : ReadRendererName();
        if (context is not null) SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(window);
        return name;
    }

    private static string? ReadRendererName()
    {
        var getString = (delegate* unmanaged<uint, byte*>)SDL_GL_GetProcAddress("glGetString");
        return getString is null ? null : Marshal.PtrToStringUTF8((nint)getString(GL_RENDERER));
    }
}
