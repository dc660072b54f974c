using Quendrix.Engine.Nodes;

namespace Quendrix.Engine.Routines;

/// <summary>Work of a node that waits across frames. Keep it to stop it.</summary>
public sealed class Routine
{
    private readonly Node owner;
    private readonly IEnumerator<Wait> steps;
    private Wait wait = Wait.Frame;
    private long lastFrame = -1;

    internal Routine(Node owner, IEnumerator<Wait> steps)
    {
        this.owner = owner;
        this.steps = steps;
    }

    public bool IsRunning { get; private set; } = true;

    internal bool WaitsForEndOfFrame => wait is Wait.EndOfFrameWait;

    /// <summary>Ends the routine at its next wait.</summary>
    public void Stop() => IsRunning = false;

    internal void Continue(Stage stage)
    {
        try
        {
            if (owner.IsDestroyed) Stop();
            if (IsRunning && IsDue(stage)) Step(stage);
        }
        catch (Exception exception)
        {
            IsRunning = false;
            Log.Error($"A routine of {owner.Name} failed", exception);
        }
    }

    /// <summary>Every wait but that for the end of this frame takes at least until the next.</summary>
    private bool IsDue(Stage stage) => WaitsForEndOfFrame || lastFrame < stage.FrameNumber && wait.IsOver(stage);

    private void Step(Stage stage)
    {
        lastFrame = stage.FrameNumber;
        if (!steps.MoveNext())
        {
            IsRunning = false;
            return;
        }
        wait = steps.Current;
        wait.Begin(stage);
    }
}
