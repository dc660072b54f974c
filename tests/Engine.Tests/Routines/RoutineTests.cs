using Quendrix.Engine.Nodes;
using Quendrix.Engine.Routines;
using Quendrix.Harness;

namespace Quendrix.Engine.Tests.Routines;

public sealed class RoutineTests : IDisposable
{
    private readonly HeadlessWindow window = new();
    private readonly List<string> log = [];

    public void Dispose() => window.Dispose();

    public static TheoryData<string, Func<Wait>, int> Waits => new()
    {
        { "frame", () => Wait.Frame, 1 },
        { "end of frame", () => Wait.EndOfFrame, 1 },
        { "no time", () => Wait.Seconds(0), 1 },
        { "game time", () => Wait.Seconds(0.25), 3 },
        { "real time", () => Wait.RealSeconds(0.25), 3 },
        { "what holds already", () => Wait.Until(() => true), 1 },
        { "while it is early", () => Wait.While(() => Stage.Current.GameSeconds < 0.35), 4 },
    };

    [Theory]
    [MemberData(nameof(Waits))]
    public void Waits_take_their_frames(string _, Func<Wait> wait, int frames)
    {
        var routine = window.Stage.Kept.Run(Steps(wait()));
        window.Frames(frames - 1, 0.1f);
        Assert.True(routine.IsRunning);
        window.Frames(1, 0.1f);
        Assert.False(routine.IsRunning);
    }

    [Fact]
    public void What_comes_once_in_a_while_comes_within_its_time_and_only_while_it_is_shown()
    {
        var times = new List<double>();
        var node = window.Stage.Kept.Add(new OnceInAWhile { MinInterval = 2, MaxInterval = 5, OnTrigger = () => times.Add(window.Stage.GameSeconds) });
        window.Frames(1000, 0.1f);
        Assert.InRange(times.Count, 1000 / 51, 50);
        Assert.All(times.Zip(times.Prepend(0)), static pair => Assert.InRange(pair.First - pair.Second, 1.99, 5.2));
        var before = times.Count;
        node.Active = false;
        window.Frames(100, 0.1f);
        Assert.Equal(before, times.Count);
    }

    [Fact]
    public void A_frame_is_a_whole_one_also_for_a_routine_that_starts_within()
    {
        var node = window.Stage.Kept.Add(new Starter(log));
        window.Stage.Post(() => log.Add("frame 1"));
        window.Frames(1);
        window.Stage.Post(() => log.Add("frame 2"));
        window.Frames(1);
        Assert.Equal(["frame 1", "start", "frame 2", "go on"], log);
        Assert.False(node.Routine!.IsRunning);
    }

    [Fact]
    public void One_can_wait_for_another_and_stopping_leaves_the_running_step_whole()
    {
        var node = window.Stage.Kept;
        var first = node.Run(Steps(Wait.Seconds(1)));
        var second = node.Run(Steps(Wait.For(first)));
        Routine? own = null;
        own = node.Run(StopsItself());
        window.Pass(0.9f);
        Assert.Equal((true, false), (second.IsRunning, own.IsRunning));
        window.Pass(0.2f);
        Assert.False(second.IsRunning);
        Assert.Equal(["after the stop"], log);

        IEnumerator<Wait> StopsItself()
        {
            yield return Wait.Frame;
            own!.Stop();
            log.Add("after the stop");
            yield return Wait.Frame;
            log.Add("never");
        }
    }

    [Fact]
    public void A_failing_routine_ends_alone_and_a_hidden_node_starts_none()
    {
        ErrorLog.Expect("A routine of Kept failed");
        var failing = window.Stage.Kept.Run(Steps(Wait.Until(() => throw new InvalidOperationException())));
        var other = window.Stage.Kept.Run(Steps(Wait.Frame, Wait.Frame));
        var hidden = window.Stage.Kept.Add(new Node { Active = false }).Run(Steps(Wait.Frame));
        window.Frames(1);
        Assert.Equal((false, true, false), (failing.IsRunning, other.IsRunning, hidden.IsRunning));
    }

    private static IEnumerator<Wait> Steps(params Wait[] waits) => waits.AsEnumerable().GetEnumerator();

    private sealed class Starter(List<string> log) : Node, IEachFrame
    {
        public Routine? Routine { get; private set; }

        public void EachFrame(float seconds) => Routine ??= Run(Steps());

        private IEnumerator<Wait> Steps()
        {
            log.Add("start");
            yield return Wait.Frame;
            log.Add("go on");
        }
    }
}
