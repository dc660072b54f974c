using Quendrix.Engine;
using Quendrix.Engine.Routines;
using Quendrix.Game.Ui;

namespace Quendrix.Game.Services;

/// <summary>Shows messages in the game's own window, so they reach only who plays.</summary>
public sealed class LocalNotifications : INotifications
{
    private const float SecondsToRead = 5;

    private readonly List<Routine> waiting = [];

    private static DateTimeOffset Now => Stage.Current.Time.GetUtcNow();

    public void Send(TimeSpan delay, string title, string message) =>
        waiting.Add(GameServices.Instance.Run(Show(Now + delay, $"{title}: {message}")));

    public void CancelAll()
    {
        foreach (var message in waiting) message.Stop();
        waiting.Clear();
    }

    private static IEnumerator<Wait> Show(DateTimeOffset due, string text)
    {
        yield return Wait.Until(() => Now >= due);
        UIManager.inst?.ShowNotification(text, SecondsToRead);
    }
}
