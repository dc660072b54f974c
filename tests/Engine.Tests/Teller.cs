using Quendrix.Engine.Nodes;

namespace Quendrix.Engine.Tests;

/// <summary>Writes down what happens to it.</summary>
public class Teller : Node
{
    private readonly List<string> log;

    public Teller(List<string> log, string name)
    {
        this.log = log;
        Name = name;
    }

    /// <summary>What the node does when something happens, as in "shown".</summary>
    public Action<string>? Reacts { get; init; }

    protected override void OnCreated() => Tell("created");

    protected override void OnShown() => Tell("shown");

    protected override void OnStarted() => Tell("started");

    protected override void OnHidden() => Tell("hidden");

    protected override void OnDestroyed() => Tell("destroyed");

    protected void Tell(string what)
    {
        log.Add($"{Name} {what}");
        Reacts?.Invoke(what);
    }
}
