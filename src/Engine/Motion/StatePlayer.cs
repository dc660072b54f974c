using Quendrix.Engine.Nodes;

namespace Quendrix.Engine.Motion;

/// <summary>
/// Moves things through named states, as a card that lies, turns and lies on its other side. It starts in the first state each time
/// it is shown. While it is hidden, triggers and plays are ignored; flags are kept.
/// </summary>
public sealed class StatePlayer : Node, IEachFrame
{
    private readonly HashSet<string> triggers = [];
    private readonly HashSet<string> flags = [];
    private MotionState? state;
    private float elapsed;
    private bool isAtEnd;

    public required IReadOnlyList<MotionState> States { get; init; }

    public IReadOnlyList<StateChange> Changes { get; init; } = [];

    /// <summary>The name of the present state; empty while hidden.</summary>
    public string Current => state?.Name ?? "";

    /// <summary>Seconds that the present state takes.</summary>
    public float Length => state?.Seconds ?? 0;

    /// <summary>The present state goes on, or starts again and again.</summary>
    public bool IsPlaying => state is not null && !isAtEnd;

    /// <summary>A parent that is being shown may already use it.</summary>
    private bool IsReady => IsShown || Active && Parent is { IsShown: true };

    /// <summary>Changes to a state whatever the present one is.</summary>
    /// <param name="progress">Where to start in it: 1 shows its end.</param>
    public void Play(string name, float progress = 0)
    {
        if (!IsReady) return;
        Enter(name, progress);
        Follow();
    }

    /// <summary>Makes one change that waits for it, now or as soon as there is one.</summary>
    public void Trigger(string name)
    {
        if (!IsReady) return;
        triggers.Add(name);
        Wake();
        Follow();
    }

    public void ResetTrigger(string name) => triggers.Remove(name);

    public void Set(string flag, bool value)
    {
        if (value) flags.Add(flag);
        else flags.Remove(flag);
        if (IsReady && state is not null) Follow();
    }

    public void EachFrame(float seconds)
    {
        if (state is not { } playing || isAtEnd) return;
        var from = elapsed;
        elapsed = Math.Min(from + seconds, playing.Seconds);
        Pose();
        foreach (var (at, run) in playing.Events)
        {
            if (at > elapsed || at <= from && from + at > 0) continue;
            run();
            // What happened may have led elsewhere.
            if (state != playing || elapsed < at) return;
        }
        if (elapsed >= playing.Seconds) End(playing);
    }

    protected override void OnShown() => Wake();

    protected override void OnHidden()
    {
        triggers.Clear();
        state = null;
    }

    private void Wake()
    {
        if (state is null) Play(States[0].Name);
    }

    private void Enter(string name, float progress = 0)
    {
        state = States.FirstOrDefault(candidate => candidate.Name == name)
            ?? throw new ArgumentException($"{Name} has no state {name}.", nameof(name));
        elapsed = progress * state.Seconds;
        isAtEnd = false;
        Pose();
    }

    private void Pose()
    {
        var progress = state!.Seconds > 0 ? elapsed / state.Seconds : 1;
        state.Pose?.Invoke(progress >= 1 ? 1 : Easing.Apply(state.Ease, progress));
    }

    private void End(MotionState ended)
    {
        isAtEnd = !ended.Loops;
        elapsed = 0;
        if (Changes.FirstOrDefault(change => change.WaitsForEnd && change.From == ended.Name) is { } next) Play(next.To);
    }

    /// <summary>Makes the changes that are due, one after the other, but doesn't run in circles.</summary>
    private void Follow()
    {
        for (var steps = 0; steps < States.Count && Changes.FirstOrDefault(IsDue) is { } change; steps++)
        {
            if (change.Trigger is { } trigger) triggers.Remove(trigger);
            Enter(change.To);
        }
    }

    private bool IsDue(StateChange change) =>
        !change.WaitsForEnd
        && (change.From is null || change.From == Current)
        && (change.Trigger is null ? change.To != Current : triggers.Contains(change.Trigger))
        && (change.If is null || flags.Contains(change.If))
        && (change.IfNot is null || !flags.Contains(change.IfNot));
}
