namespace Quendrix.Engine.Routines;

/// <summary>All routines of a stage, continued in the order in which they were started.</summary>
public sealed class RoutineList(Stage stage)
{
    private readonly List<Routine> routines = [];

    internal void Start(Routine routine)
    {
        routine.Continue(stage);
        if (routine.IsRunning) routines.Add(routine);
    }

    internal void EachFrame() => Continue(endOfFrame: false);

    internal void EndOfFrame() => Continue(endOfFrame: true);

    /// <summary>Routines started on the way have had their first step and wait for the next frame.</summary>
    private void Continue(bool endOfFrame)
    {
        var count = routines.Count;
        for (var i = 0; i < count; i++)
            if (routines[i].WaitsForEndOfFrame == endOfFrame) routines[i].Continue(stage);
        routines.RemoveAll(static routine => !routine.IsRunning);
    }
}
