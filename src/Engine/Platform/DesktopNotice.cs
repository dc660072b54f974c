using System.ComponentModel;
using System.Diagnostics;
using System.Net;

namespace Quendrix.Engine.Platform;

/// <summary>
/// A message of the desktop itself, shown by the small program that each system has for it. Texts reach it as they are, and never as a
/// part of its commands. The program writes something when the player presses the message; that of a Mac never learns of it.
/// </summary>
internal static class DesktopNotice
{
    private const string AppleScript = "on run texts\ndisplay notification (item 2 of texts) with title (item 1 of texts)\nend run";

    private const string PowerShell = """
        Add-Type -AssemblyName System.Windows.Forms, System.Drawing
        $icon = New-Object System.Windows.Forms.NotifyIcon -Property @{ Icon = [System.Drawing.SystemIcons]::Information; Visible = $true }
        $icon.add_BalloonTipClicked({ $script:pressed = 'pressed' })
        $icon.ShowBalloonTip(8000, $env:NOTICE_TITLE, $env:NOTICE_MESSAGE, 'None')
        for ($i = 0; $i -lt 90 -and -not $script:pressed; $i++) { [System.Windows.Forms.Application]::DoEvents(); Start-Sleep -Milliseconds 100 }
        $icon.Dispose()
        $script:pressed
        """;

    public static async Task Show(string title, string message, Action pressed)
    {
        try
        {
            // Older Linux desktops refuse a message that can be pressed.
            if (await Run(Program(title, message), pressed) || !OperatingSystem.IsLinux()) return;
            await Run(LinuxProgram(title, message), pressed);
        }
        catch (Win32Exception exception)
        {
            Log.Info($"This desktop shows no messages: {exception.Message}");
        }
    }

    /// <returns>False when the program refused.</returns>
    private static async Task<bool> Run(ProcessStartInfo start, Action pressed)
    {
        start.RedirectStandardOutput = true;
        using var program = Process.Start(start)!;
        if (!string.IsNullOrWhiteSpace(await program.StandardOutput.ReadToEndAsync())) pressed();
        await program.WaitForExitAsync();
        return program.ExitCode == 0;
    }

    private static ProcessStartInfo Program(string title, string message)
    {
        if (OperatingSystem.IsMacOS()) return new ProcessStartInfo("osascript", ["-e", AppleScript, title, message]);
        if (!OperatingSystem.IsWindows()) return LinuxProgram(title, message, "--action=default=Quendrix");
        return new ProcessStartInfo("powershell", ["-NoProfile", "-WindowStyle", "Hidden", "-Command", PowerShell])
        {
            CreateNoWindow = true, Environment = { ["NOTICE_TITLE"] = title, ["NOTICE_MESSAGE"] = message },
        };
    }

    /// <summary>Desktops read the text as markup.</summary>
    private static ProcessStartInfo LinuxProgram(string title, string message, params string[] options) =>
        new("notify-send", ["--app-name=Quendrix", .. options, "--", title, WebUtility.HtmlEncode(message)]);
}
