using Quendrix.Engine.Motion;
using Quendrix.Engine.Routines;

namespace Quendrix.Engine.Nodes;

public partial class Node
{
    private readonly List<Routine> routines = [];

    /// <summary>
    /// Starts work that waits across frames. Its first step runs now. It ends when this node is hidden or destroyed;
    /// a step that is running then still finishes.
    /// </summary>
    public Routine Run(IEnumerator<Wait> steps)
    {
        var routine = new Routine(this, steps);
        if (IsShown)
        {
            routines.RemoveAll(old => !old.IsRunning);
            routines.Add(routine);
            Stage!.Routines.Start(routine);
            return routine;
        }
        Log.Warning($"{Name} is hidden and can't start a routine.");
        routine.Stop();
        return routine;
    }

    public void StopRoutines()
    {
        foreach (var routine in routines.ToArray()) routine.Stop();
        routines.Clear();
    }

    /// <summary>
    /// Runs a progress from 0 to 1 over some seconds; some curves overshoot. It goes on while the node is hidden and dies with it.
    /// A later tween with the same <paramref name="property"/> replaces the one that runs.
    /// </summary>
    /// <param name="step">Called each frame with the progress, the last time with exactly 1.</param>
    /// <param name="begin">Called when the delay is over, for values that are read as late as that.</param>
    public Tween Animate(float seconds, Action<float> step, EaseType ease = EaseType.easeOutQuad, float delay = 0,
        Action? begin = null, Action? end = null, string? property = null)
    {
        var tween = new Tween(this, seconds, step, ease, delay, begin, end, property);
        if (IsDestroyed) tween.Kill();
        else if (Stage is null) tween.Complete();
        else Stage.Tweens.Start(tween);
        return tween;
    }

    /// <summary>
    /// Does something after some seconds, unless the node is gone by then. A later one with the same property replaces it.
    /// </summary>
    public Tween After(float seconds, Action run, string? property = null) =>
        Animate(0, static _ => { }, delay: seconds, end: run, property: property);

    /// <summary>
    /// Works something out beside the game, which goes on meanwhile, and uses it in a later frame unless the node is gone by
    /// then.
    /// </summary>
    public void WorkOut<T>(Func<T> work, Action<T> use)
    {
        var stage = Stage ?? Engine.Stage.Current;
        Task.Run(() =>
        {
            try
            {
                var result = work();
                stage.Post(() =>
                {
                    if (!IsDestroyed) use(result);
                });
            }
            catch (Exception exception)
            {
                stage.Post(() => Log.Error($"{Name} couldn't work something out", exception));
            }
        });
    }

    /// <summary>Brings this node and all below it to where their tweens lead, also those that only begin at the end of others.</summary>
    public void CompleteTweens() => Stage?.Tweens.Complete(this);

    public void StopTweens(string? property = null) => Stage?.Tweens.Kill(this, property);
}
