using Quendrix.Engine.Nodes;

namespace Quendrix.Engine.Routines;

/// <summary>Does something again and again while it is shown, and nobody knows when.</summary>
public sealed class OnceInAWhile : Node
{
    /// <summary>In seconds, as <see cref="MaxInterval"/>.</summary>
    public float MinInterval { get; init; }
    public float MaxInterval { get; init; }
    public bool AutoStart { get; init; } = true;
    public required Action OnTrigger { get; init; }

    /// <summary>Begins. Each time it is called there is one more who does it.</summary>
    public void Trigger() => Run(Repeat());

    public void Stop() => StopRoutines();

    protected override void OnShown()
    {
        base.OnShown();
        if (AutoStart) Trigger();
    }

    private IEnumerator<Wait> Repeat()
    {
        while (true)
        {
            yield return Wait.Seconds(MinInterval + (MaxInterval - MinInterval) * Random.Shared.NextDouble());
            OnTrigger();
        }
    }
}
