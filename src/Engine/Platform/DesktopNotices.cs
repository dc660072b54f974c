using System.ComponentModel;
using System.Diagnostics;
using System.Net;
using System.Runtime.InteropServices;

namespace Quendrix.Engine.Platform;

/// <summary>
/// Messages of the desktop itself, shown by the small program that each system has for it. Texts reach it as they are, and never as a
/// part of its commands. The program writes something when the player presses the message; that of a Mac never learns of it.
/// </summary>
/// <param name="linuxProgram">Waits for the press as long as the desktop keeps the message, which can be for ever.</param>
internal sealed class DesktopNotices(string linuxProgram = "notify-send") : IDisposable
{
    /// <summary>On this signal the Linux program takes its message back.</summary>
    private const int Interrupt = 2;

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

    private readonly HashSet<Process> waiting = [];
    private bool hasEnded;

    public async Task Show(string title, string message, Action pressed)
    {
        try
        {
            // Older Linux desktops refuse a message that can be pressed.
            if (await Run(Program(title, message), pressed) || hasEnded || !OperatingSystem.IsLinux()) return;
            await Run(LinuxProgram(title, message), pressed);
        }
        catch (Win32Exception exception)
        {
            Log.Info($"This desktop shows no messages: {exception.Message}");
        }
    }

    /// <summary>Once the game has ended, nothing would answer a press.</summary>
    public void Dispose()
    {
        hasEnded = true;
        if (!OperatingSystem.IsLinux()) return;
        lock (waiting)
            foreach (var program in waiting) kill(program.Id, Interrupt);
    }

    /// <returns>False when the program refused.</returns>
    private async Task<bool> Run(ProcessStartInfo start, Action pressed)
    {
        start.RedirectStandardOutput = true;
        using var program = Process.Start(start)!;
        lock (waiting) waiting.Add(program);
        try
        {
            if (!string.IsNullOrWhiteSpace(await program.StandardOutput.ReadToEndAsync())) pressed();
            await program.WaitForExitAsync();
            return program.ExitCode == 0;
        }
        finally
        {
            lock (waiting) waiting.Remove(program);
        }
    }

    [DllImport("libc")]
    private static extern int kill(int process, int signal);

    private ProcessStartInfo Program(string title, string message)
    {
        if (OperatingSystem.IsMacOS()) return new ProcessStartInfo("osascript", ["-e", AppleScript, title, message]);
        if (!OperatingSystem.IsWindows()) return LinuxProgram(title, message, "--action=default=Quendrix");
        return new ProcessStartInfo("powershell", ["-NoProfile", "-WindowStyle", "Hidden", "-Command", PowerShell])
        {
            CreateNoWindow = true, Environment = { ["NOTICE_TITLE"] = title, ["NOTICE_MESSAGE"] = message },
        };
    }

    /// <summary>Desktops read the text as markup.</summary>
    private ProcessStartInfo LinuxProgram(string title, string message, params string[] options) =>
        new(linuxProgram, ["--app-name=Quendrix", .. options, "--", title, WebUtility.HtmlEncode(message)]);
}
