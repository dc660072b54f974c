using System.ComponentModel;
using System.Diagnostics;
using System.Net;

namespace Quendrix.Engine.Platform;

/// <summary>
/// A message of the desktop itself, shown by the small program that each system has for it. Texts reach it as they are, and never as a
/// part of its commands.
/// </summary>
internal static class DesktopNotice
{
    private const string AppleScript = "on run texts\ndisplay notification (item 2 of texts) with title (item 1 of texts)\nend run";

    private const string PowerShell = """
        Add-Type -AssemblyName System.Windows.Forms, System.Drawing
        $icon = New-Object System.Windows.Forms.NotifyIcon -Property @{ Icon = [System.Drawing.SystemIcons]::Information; Visible = $true }
        $icon.ShowBalloonTip(8000, $env:NOTICE_TITLE, $env:NOTICE_MESSAGE, 'None')
        Start-Sleep 9
        $icon.Dispose()
        """;

    public static void Show(string title, string message)
    {
        try
        {
            Process.Start(Program(title, message))?.Dispose();
        }
        catch (Win32Exception exception)
        {
            Log.Info($"This desktop shows no messages: {exception.Message}");
        }
    }

    private static ProcessStartInfo Program(string title, string message)
    {
        if (OperatingSystem.IsMacOS()) return new ProcessStartInfo("osascript", ["-e", AppleScript, title, message]);
        // Desktops read the text as markup.
        if (!OperatingSystem.IsWindows())
            return new ProcessStartInfo("notify-send", ["--app-name=Quendrix", "--", title, WebUtility.HtmlEncode(message)]);
        return new ProcessStartInfo("powershell", ["-NoProfile", "-WindowStyle", "Hidden", "-Command", PowerShell])
        {
            CreateNoWindow = true, Environment = { ["NOTICE_TITLE"] = title, ["NOTICE_MESSAGE"] = message },
        };
    }
}
