using Quendrix.Engine;
using Quendrix.Engine.Nodes;
using Quendrix.Game.Tutorial.Guiding;

namespace Quendrix.Game.Tutorial.Steps;

/// <summary>
/// Goes through a script. Steps change only between frames, never while an action runs, and an event comes before the end of a step that
/// has finished in the same frame.
/// </summary>
internal sealed class TutorialMachine(TutorialScript script, IGuide guide) : Node, IEachFrame
{
    private readonly Queue<string> events = new();
    private TutorialAction[] actions = [];

    public IGuide Guide => guide;

    /// <summary>Null where a page of the running game is explained.</summary>
    public TutorialPlay? Scene { get; init; }

    /// <summary>All has happened, and no other step follows.</summary>
    public bool IsAtEnd =>
        Current is not null && events.Count == 0 && actions.All(static action => action.IsFinished) && script.Next(Current, "finished") is null;

    /// <summary>The name of the step; null before the first.</summary>
    public string? Current { get; private set; }

    public void Send(string happened) => events.Enqueue(happened);

    internal void Send(string happened, TutorialAction from)
    {
        if (actions.Contains(from)) Send(happened);
    }

    /// <summary>Begins the step anew, as in another language.</summary>
    public void Repeat() => Send("");

    public void EachFrame(float seconds)
    {
        if (Current is null) Go(script.First);
        foreach (var action in actions)
            if (!action.IsFinished) Run(action, () => action.Update(seconds));
        while (events.TryDequeue(out var happened))
            if (happened.Length == 0) Go(Current!);
            else if (script.Next(Current!, happened) is { } next) Go(next);
        if (actions.All(static action => action.IsFinished) && script.Next(Current!, "finished") is { } following) Go(following);
    }

    protected override void OnHidden()
    {
        foreach (var action in actions) Run(action, action.OnExit);
        actions = [];
        base.OnHidden();
    }

    private void Go(string state)
    {
        foreach (var action in actions) Run(action, action.OnExit);
        Log.Info($"Tutorial: {Current} -> {state}");
        Current = state;
        actions = script.MakeActions(state);
        foreach (var action in actions) Run(action, () => action.Enter(this));
    }

    /// <summary>One that fails keeps nobody from the others.</summary>
    private static void Run(TutorialAction action, Action step)
    {
        try
        {
            step();
        }
        catch (Exception exception)
        {
            Log.Error($"{action.GetType().Name} failed in the tutorial", exception);
            action.GiveUp();
        }
    }
}
