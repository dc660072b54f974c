using Quendrix.Engine;

namespace Quendrix.Game.Ui;

/// <summary>
/// For buttons that give way to others, as in lists of requests, where with each answer the next one moves to where the pointer is: the second half
/// of a double click isn't meant for it.
/// </summary>
public sealed class AnswerOnce
{
    private static readonly TimeSpan DoubleClick = TimeSpan.FromSeconds(0.4);

    private DateTimeOffset answered;

    public void Do(Action answer)
    {
        var now = Stage.Current.Time.GetUtcNow();
        if (now - answered < DoubleClick) return;
        answered = now;
        answer();
    }
}
