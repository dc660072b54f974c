using Quendrix.Engine;
using Quendrix.Engine.Input;

namespace Quendrix.Game.Ui;

/// <summary>
/// For buttons that stay where they are and do something else after an answer, as those in the rows of a list of requests: the second half of
/// a double click isn't meant for it. Where another button appears, the pointer sees to that.
/// </summary>
public sealed class AnswerOnce
{
    private const double SecondsToNotice = 1;

    private readonly HashSet<Guid> answered = [];
    private List<Guid> asking = [];

    /// <summary>Counted by the game, as the time of day can be set back.</summary>
    private double end;

    public void Do(Action answer)
    {
        if (Stage.Current.GameSeconds < end) return;
        end = Stage.Current.GameSeconds + PointerInput.DoubleClickSeconds;
        answer();
    }

    /// <param name="club">Whose request is answered.</param>
    public void Do(Guid club, Action answer) => Do(() =>
    {
        answered.Add(club);
        answer();
    });

    /// <summary>The clubs in a list of requests. It moves by itself when others ask, think better of it or are answered by somebody else.</summary>
    public void Show(IEnumerable<Guid> clubs)
    {
        var before = asking;
        asking = [.. clubs];
        if (before.Count > 0 && !before.Except(answered).SequenceEqual(asking.Except(answered))) Rest();
    }

    /// <summary>What is asked has just changed by itself: whoever presses now means what stood there before.</summary>
    public void Rest() => end = Stage.Current.GameSeconds + SecondsToNotice;
}
