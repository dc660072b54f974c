/*
 * Stands in for the desktop without touching the real one: links and notices are only added to
 * lists that a test can read afterwards, and the settable properties let it choose what the game
 * is told.
 */
using Quendrix.Engine.Platform;

namespace Quendrix.Harness;

/// <summary>A desktop that remembers what it was asked.</summary>
public sealed class HeadlessDesktop : IDesktop
{
    public string ClipboardText { get; set; } = "";

    public string SystemLanguage { get; set; } = "English";

    /// <summary>
    /// Random for each instance, so two windows don't pass for the same device unless a test sets
    /// it.
    /// </summary>
    public string DeviceId { get; set; } = Guid.NewGuid().ToString();

    public string AppVersion { get; set; } = "1.0.0";

    public string Hardware => "a machine for tests";

    public bool StaysAwake { get; set; }

    public bool KnowsWhatOpens { get; set; } = true;

    public List<Uri> OpenedLinks { get; } = [];

    public List<string> Notices { get; } = [];

    /// <summary>What a press on the last notice does.</summary>
    public Action PressNotice { get; private set; } = static () => { };

    public bool OpenLink(Uri link)
    {
        OpenedLinks.Add(link);
        return true;
    }

    public void Notify(string title, string message, Action pressed)
    {
        Notices.Add($"{title}: {message}");
        PressNotice = pressed;
    }
}
