using Quendrix.Engine.Nodes;
using Quendrix.Engine.Routines;
using Quendrix.Harness;

namespace Quendrix.Engine.Tests.Nodes;

public sealed class LifeCycleTests : IDisposable
{
    private readonly HeadlessWindow window = new();
    private readonly List<string> log = [];

    public void Dispose() => window.Dispose();

    [Fact]
    public void Hooks_run_in_order_and_starting_waits_for_the_frame()
    {
        var node = window.Stage.Kept.Add(new Teller(log) { Name = "a", Children = [new Teller(log) { Name = "b", Active = false }] });
        Assert.Equal(["a created", "b created", "a shown"], log);

        window.Frames(2);
        node.Children[0].Active = true;
        window.Frames(1);
        node.Active = false;
        node.Active = true;
        node.Destroy();
        Assert.Null(node.OrNull());
        Assert.Empty(window.Stage.Kept.Children);
        window.Frames(1);

        Assert.Equal(["a started", "b shown", "b started", "a hidden", "b hidden", "a shown", "b shown",
            "a hidden", "b hidden", "b destroyed", "a destroyed"], log[3..]);
    }

    [Fact]
    public void A_failing_hook_stops_nobody_else()
    {
        ErrorLog.Expect("as asked");
        window.Stage.Kept.Add(new Teller(log) { Name = "a", Children = [new Teller(log) { Name = "b", Fails = true }, new Teller(log) { Name = "c" }] });
        window.Frames(1);
        Assert.Contains("c started", log);
    }

    [Fact]
    public void A_routine_runs_its_first_step_at_once_and_ends_with_its_owner()
    {
        var node = window.Stage.Kept.Add(new Teller(log) { Name = "a" });
        window.Frames(1);
        log.Clear();
        node.Run(Steps(node));
        Assert.Equal(["first"], log);
        window.Frames(1);
        Assert.Equal(["first", "a hidden", "still running"], log);
        node.Active = true;
        window.Frames(5);
        Assert.DoesNotContain("never", log);
    }

    private IEnumerator<Wait> Steps(Node owner)
    {
        log.Add("first");
        yield return Wait.Frame;
        owner.Active = false;
        log.Add("still running");
        yield return Wait.Frame;
        log.Add("never");
    }

    private sealed class Teller(List<string> log) : Node
    {
        public bool Fails { get; init; }

        protected override void OnCreated() => Tell("created");

        protected override void OnShown() => Tell("shown");

        protected override void OnStarted() => Tell("started");

        protected override void OnHidden() => Tell("hidden");

        protected override void OnDestroyed() => Tell("destroyed");

        private void Tell(string what)
        {
            log.Add($"{Name} {what}");
            if (Fails) throw new InvalidOperationException("as asked");
        }
    }
}
