using System.Reflection;
using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace Quendrix.Engine.Platform;

/// <summary>The desktop of a real machine.</summary>
internal sealed unsafe class SdlDesktop(string deviceId) : IDesktop, IDisposable
{
    private readonly DesktopNotices notices = new();

    public string ClipboardText
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    public string SystemLanguage { get; } = ReadLanguage();

    public string DeviceId => deviceId;

    public string AppVersion { get; } = Assembly.GetEntryAssembly()?.GetName().Version?.ToString(3) ?? "1.0.0";

    public string Hardware =>
        $"{RuntimeInformation.OSDescription}, {Environment.ProcessorCount} × {RuntimeInformation.OSArchitecture}, "
        + $"{SDL_GetSystemRAM()} MB, graphics by {GraphicsCard.Name ?? "the processor"}";

    public bool StaysAwake
    {
        get => !SDL_ScreenSaverEnabled();
        set
        {
            if (value) SDL_DisableScreenSaver();
            else SDL_EnableScreenSaver();
        }
    }

    public bool KnowsWhatOpens => !OperatingSystem.IsLinux();

    public bool OpenLink(Uri link)
    {
        // Addresses come from outside too, and other kinds would start programs or open files.
        if (link.Scheme is "https" or "http" or "mailto" && SDL_OpenURL(link.AbsoluteUri)) return true;
        Log.Warning($"The {link.Scheme} link can't be opened.");
        return false;
    }

    public void Notify(string title, string message, Action pressed)
    {
        if (SDL_GetKeyboardFocus() is not null) return;
        _ = notices.Show(title, message, () =>
        {
            pressed();
            GameWindow.CallBack();
        });
    }

    public void Dispose() => notices.Dispose();

    private static string ReadLanguage()
    {
        using var locales = SDL_GetPreferredLocales();
        if (locales is null || locales.Count == 0) return "English";
        var first = locales[0];
        return Platform.SystemLanguage.NameOf(
            Marshal.PtrToStringUTF8((nint)first.language) ?? "en", Marshal.PtrToStringUTF8((nint)first.country) ?? "");
    }
}
