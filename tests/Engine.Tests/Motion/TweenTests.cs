using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Harness;

namespace Quendrix.Engine.Tests.Motion;

public sealed class TweenTests : IDisposable
{
    private readonly HeadlessWindow window = new();
    private readonly List<string> log = [];
    private readonly Element node;
    private float value = -1;

    public TweenTests() => node = window.Stage.Kept.Add(new Element());

    public void Dispose() => window.Dispose();

    [Fact]
    public void Every_curve_begins_at_nothing_and_ends_where_it_should() =>
        Assert.All(Enum.GetValues<EaseType>(), static ease =>
        {
            Assert.Equal(0, Easing.Apply(ease, 0), 0.001f);
            Assert.Equal(ease == EaseType.punch ? 0 : 1, Easing.Apply(ease, 1), 0.001f);
        });

    // Stored data names curves by number, so the order is part of the check.
    [Theory]
    [InlineData(0, 0.25f, 0.0625f)]
    [InlineData(1, 0.25f, 0.4375f)]
    [InlineData(5, 0.25f, 0.0625f)]
    [InlineData(14, 0.25f, 0.1464f)]
    [InlineData(16, 0.5f, 0.96875f)]
    [InlineData(21, 0.3f, 0.3f)]
    [InlineData(24, 0.5f, 0.765625f)]
    [InlineData(27, 0.5f, 1.0877f)]
    [InlineData(30, 0.5f, 1.0156f)]
    public void Curves_have_their_known_shapes(int ease, float time, float expected) =>
        Assert.Equal(expected, Easing.Apply((EaseType)ease, time), 0.0005f);

    [Fact]
    public void It_goes_on_while_the_node_is_hidden_and_ends_exactly()
    {
        node.Animate(1, step => value = step, EaseType.linear, delay: 0.5f, begin: () => log.Add("begin"), end: () => log.Add("end"));
        window.Frames(4, 0.1f);
        Assert.Equal((-1, 0), (value, log.Count));
        node.Active = false;
        window.Frames(6, 0.1f);
        Assert.Equal(0.5f, value, 0.001f);
        window.Frames(6, 0.1f);
        Assert.Equal(1, value);
        Assert.Equal(["begin", "end"], log);
    }

    [Fact]
    public void The_later_one_wins_a_killed_one_is_silent_and_a_completed_one_is_not()
    {
        node.Animate(1, _ => value = 100, end: () => log.Add("first"), property: "x");
        var second = node.Animate(1, step => value = step, end: () => log.Add("second"), property: "x");
        var killed = node.Animate(1, _ => { }, end: () => log.Add("killed"));
        window.Frames(1, 0.1f);
        Assert.InRange(value, 0.01f, 0.99f);
        killed.Kill();
        second.Complete();
        second.Complete();
        window.Frames(20, 0.1f);
        Assert.Equal(1, value);
        Assert.Equal(["second"], log);
    }

    [Fact]
    public void A_page_can_be_brought_to_the_end_of_all_its_motion()
    {
        var tile = node.Add(new Element());
        var others = window.Stage.Kept.Animate(1, _ => { });
        tile.Animate(1, step => tile.Opacity = 1 - step, delay: 2, end: () => tile.Animate(1, step => value = step, end: () => log.Add("end")));
        Pulse();
        node.CompleteTweens();
        Assert.Equal((0, 1, true), (tile.Opacity, value, others.IsRunning));
        Assert.Equal(["end"], log);

        void Pulse() => node.Animate(1, _ => { }, end: Pulse);
    }

    [Fact]
    public void It_dies_with_its_node_and_no_time_means_now()
    {
        node.Animate(0, step => value = step);
        Assert.Equal(1, value);
        node.Animate(1, step => value = step, end: () => log.Add("end"));
        node.Destroy();
        node.Animate(0, _ => log.Add("after the end"));
        window.Frames(20, 0.1f);
        Assert.Equal(0, value);
        Assert.Empty(log);
        Assert.Equal(0, window.Stage.Tweens.Count);
    }
}
