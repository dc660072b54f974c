using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Quendrix.Engine.Platform;

/// <summary>For what must be told before there is a window, or without one. Whoever started the game from a menu sees no console.</summary>
internal static partial class MessageBox
{
    /// <summary>Programs of the system that show a message; most have one of them.</summary>
    private static readonly (string Name, Func<string, string, string[]> Arguments)[] Dialogs =
    [
        ("zenity", static (title, message) => ["--error", "--no-markup", "--title", title, "--text", message]),
        ("kdialog", static (title, message) => ["--title", title, "--error", message]),
        ("xmessage", static (title, message) => ["-center", "-title", title, message]),
        ("osascript", static (title, message) =>
            ["-e", "on run {title, message}", "-e", "display alert title message message", "-e", "end run", title, message]),
    ];

    public static void Show(string title, string message)
    {
        try
        {
            if (ShowBySdl(title, message)) return;
        }
        catch (Exception missing) when (missing is DllNotFoundException or TypeInitializationException)
        {
            // That is what there is to tell.
        }
        if (OperatingSystem.IsWindows()) MessageBoxW(0, message, title, 0);
        else _ = Array.Exists(Dialogs, dialog => ShowBy(dialog.Name, dialog.Arguments(title, message)));
    }

    private static unsafe bool ShowBySdl(string title, string message) =>
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, message, null);

    private static bool ShowBy(string program, string[] arguments)
    {
        try
        {
            using var dialog = Process.Start(program, arguments);
            dialog.WaitForExit();
            return true;
        }
        catch (Win32Exception)
        {
            return false;
        }
    }

    [LibraryImport("user32", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBoxW(nint owner, string text, string caption, uint type);
}
