namespace Quendrix.Engine.Platform;

/// <summary>The few things that the game asks of the player's desktop.</summary>
public interface IDesktop
{
    string ClipboardText { get; set; }

    /// <summary>The English name of the system's language, as in "Thai".</summary>
    string SystemLanguage { get; }

    /// <summary>A random id made once and kept with the saves. It signs the device in, so it's never logged.</summary>
    string DeviceId { get; }

    string AppVersion { get; }

    /// <summary>The system, processor, memory and graphics card, for those who help players. It doesn't tell whose machine it is.</summary>
    string Hardware { get; }

    /// <summary>The screen doesn't go dark while nobody touches anything.</summary>
    bool StaysAwake { get; set; }

    /// <summary>Opens a web or mail address in the program that the player uses for it.</summary>
    /// <returns>False when nothing could be opened.</returns>
    bool OpenLink(Uri link);

    /// <summary>Whether it is known that a program took the link. Linux only looks for one, and says nothing when there is none.</summary>
    bool KnowsWhatOpens { get; }

    /// <summary>Shows a short message outside the window to a player who is busy elsewhere. Safe from any thread.</summary>
    /// <param name="pressed">Runs on any thread when he presses it, and the window comes back to him. Not every desktop tells of it.</param>
    void Notify(string title, string message, Action pressed);
}
