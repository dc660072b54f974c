using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Harness;

namespace Quendrix.Engine.Tests.Widgets;

public sealed class ToggleTests : IDisposable
{
    private readonly HeadlessWindow window = new();
    private readonly ToggleGroup group = new();
    private readonly List<string> log = [];
    private readonly Toggle a;
    private readonly Toggle b;

    public ToggleTests()
    {
        a = Add("a", 0);
        b = Add("b", 100);
    }

    public void Dispose() => window.Dispose();

    [Fact]
    public void Only_real_changes_are_told_and_silent_ones_only_seen()
    {
        a.Group = null;
        a.IsOn = true;
        a.IsOn = true;
        a.SetSilently(false);
        Assert.False(a.OnFace!.Active);
        window.Press("a");
        Assert.True(a.OnFace.Active);
        Assert.Equal(["a on, b off", "a on, b off"], log);
    }

    [Theory]
    [InlineData(false, "a off, b on; b on, a off", "b")]
    [InlineData(true, "a off, b on; b on, a off; b off, a off", "")]
    public void In_a_group_all_stand_right_before_anybody_hears_of_it(bool allowsNone, string expected, string chosen)
    {
        group.AllowsNone = allowsNone;
        window.Press("a");
        log.Clear();
        window.Press("b");
        window.Press("b");
        Assert.Equal(expected, string.Join("; ", log));
        Assert.Equal(chosen, group.Chosen?.Name ?? "");
    }

    [Fact]
    public void A_group_keeps_one_chosen_also_when_another_joins_or_the_chosen_one_goes()
    {
        a.IsOn = true;
        var c = new Toggle { Name = "c", IsOn = true, Group = group };
        Assert.Equal((false, true), (a.IsOn, c.IsOn));
        window.Stage.Kept.Add(c).Destroy();
        window.Frames(1);
        Assert.Equal([a, b], group.Toggles);
        b.IsOn = true;
        Assert.Same(b, group.Chosen);
    }

    private Toggle Add(string name, float x)
    {
        var toggle = new Toggle { Name = name, Group = group, Place = Place.TopLeft(x, 0, 60, 60), OnFace = new Element() };
        window.Stage.Kept.Add(toggle);
        toggle.Changed.Add(on => log.Add($"{name} {State(on)}, {(toggle == a ? $"b {State(b.IsOn)}" : $"a {State(a.IsOn)}")}"));
        return toggle;
    }

    private static string State(bool on) => on ? "on" : "off";
}
