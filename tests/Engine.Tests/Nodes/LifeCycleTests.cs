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
        var node = Add(new Teller(log, "a") { Children = [new Teller(log, "b") { Active = false }] });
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
        ErrorLog.Expect("b.On");
        Add(new Node { Children = [new Teller(log, "b") { Reacts = _ => throw new InvalidOperationException() }, new Teller(log, "c")] });
        window.Frames(1);
        Assert.Contains("c started", log);
    }

    [Fact]
    public void Hooks_may_switch_and_destroy_nodes_on_the_way()
    {
        Teller first = null!, second = null!, last = null!;
        var parent = Add(new Node
        {
            Children =
            [
                first = new Teller(log, "first") { Reacts = what => first.Active &= what != "shown" },
                second = new Teller(log, "second") { Reacts = what => { if (what == "hidden") first.Destroy(); } },
                last = new Teller(log, "last"),
            ],
        });
        Assert.Equal((false, true, true), (first.IsShown, second.IsShown, last.IsShown));
        parent.Active = false;
        Assert.Equal((false, false), (second.IsShown, last.IsShown));
        Assert.Equal("last hidden", log[^1]);
    }

    [Fact]
    public void A_node_that_is_in_front_already_costs_no_picture()
    {
        Add(new Node { Name = "below" });
        var front = Add(new Node());
        window.Snapshot().Dispose();
        front.MoveToFront();
        Assert.False(window.Stage.Picture.IsStale);
        window.Stage.Find("below")!.MoveToFront();
        Assert.True(window.Stage.Picture.IsStale);
    }

    [Fact]
    public void Nobody_has_a_frame_before_the_start_or_after_the_end()
    {
        var late = new FrameTeller(log, "late") { Active = false };
        Add(new FrameTeller(log, "early") { Reacts = what => late.Active |= what == "step" });
        Add(late);
        window.Frames(1, Stage.FixedStepSeconds);
        Assert.Equal(["late shown", "early frame", "late started"], log[^3..]);
        window.Frames(1, Stage.FixedStepSeconds);
        Assert.Equal(["early step", "late step", "early frame", "late frame"], log[^4..]);

        late.Destroy();
        window.Frames(1, Stage.FixedStepSeconds);
        Assert.Equal(["early step", "early frame", "late hidden", "late destroyed"], log[^4..]);
    }

    [Fact]
    public void A_routine_runs_its_first_step_at_once_and_ends_with_its_owner()
    {
        var node = Add(new Teller(log, "a"));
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

    private T Add<T>(T node) where T : Node => window.Stage.Kept.Add(node);

    private IEnumerator<Wait> Steps(Node owner)
    {
        log.Add("first");
        yield return Wait.Frame;
        owner.Active = false;
        log.Add("still running");
        yield return Wait.Frame;
        log.Add("never");
    }

    private sealed class FrameTeller(List<string> log, string name) : Teller(log, name), IEachFrame, IFixedStep
    {
        public void EachFrame(float seconds) => Tell("frame");

        public void FixedStep() => Tell("step");
    }
}
