namespace Quendrix.Game.Services;

/// <summary>Short messages that reach the player at a later time.</summary>
public interface INotifications
{
    void Send(TimeSpan delay, string title, string message);

    /// <summary>Takes back all that were not shown yet.</summary>
    void CancelAll();
}
