using Quendrix.Engine;

namespace Quendrix.Game.Ui;

/// <summary>
/// For buttons that give way to others, as in lists of requests, where with each answer the next one moves to where the pointer is: the second half
/// of a double click isn't meant for it.
/// </summary>
public sealed class AnswerOnce
{
    private const double DoubleClick = 0.4;

    /// <summary>Counted by the game, as the time of day can be set back.</summary>
    private double answered = double.NegativeInfinity;

    public void Do(Action answer)
    {
        var now = Stage.Current.GameSeconds;
        if (now - answered < DoubleClick) return;
        answered = now;
        answer();
    }
}
