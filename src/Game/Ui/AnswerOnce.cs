using Quendrix.Engine;
using Quendrix.Engine.Input;

namespace Quendrix.Game.Ui;

/// <summary>
/// For buttons that give way to others, as in lists of requests, where with each answer the next one moves to where the pointer is: the second half
/// of a double click isn't meant for it.
/// </summary>
public sealed class AnswerOnce
{
    /// <summary>Counted by the game, as the time of day can be set back.</summary>
    private double end;

    public void Do(Action answer)
    {
        if (Stage.Current.GameSeconds < end) return;
        Rest(PointerInput.DoubleClickSeconds);
        answer();
    }

    /// <summary>Takes no answers for a while. For a question that has changed by itself: whoever presses now means the one before.</summary>
    public void Rest(double seconds) => end = Stage.Current.GameSeconds + seconds;
}
