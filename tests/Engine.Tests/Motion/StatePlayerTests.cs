using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Harness;

namespace Quendrix.Engine.Tests.Motion;

public sealed class StatePlayerTests : IDisposable
{
    private readonly HeadlessWindow window = new();
    private readonly List<string> log = [];
    private readonly Element popup;
    private readonly StatePlayer player;

    public StatePlayerTests()
    {
        player = new StatePlayer
        {
            States =
            [
                new("Hidden", 0, _ => popup!.Opacity = 0),
                new("Show", 0.5f, progress => popup!.Opacity = progress)
                {
                    Events = [(0, () => log.Add("begins")), (0.25f, () => log.Add("half")), (0.5f, () => log.Add("shown"))],
                },
                new("Idle", 0.1f) { Loops = true, Events = [(0.1f, () => log.Add("idle"))] },
                new("Hide", 0.25f, progress => popup!.Opacity = 1 - progress),
            ],
            Changes =
            [
                new("Show") { From = "Hidden", If = "isShow" },
                new("Hide") { IfNot = "isShow", From = "Idle" },
                new("Idle") { From = "Show" },
                new("Hidden") { From = "Hide" },
                new("Idle") { Trigger = "showNow" },
                new("Hide") { Trigger = "hideNow", From = "Idle" },
            ],
        };
        popup = new Element { Children = [player] };
        window.Stage.Kept.Add(popup);
    }

    public void Dispose() => window.Dispose();

    [Fact]
    public void A_flag_leads_through_the_states_and_each_event_comes_once_at_its_time()
    {
        Assert.Equal(("Hidden", 0), (player.Current, popup.Opacity));
        player.Set("isShow", true);
        Assert.Equal(("Show", 0.5f), (player.Current, player.Length));
        window.Pass(0.3f);
        Assert.InRange(popup.Opacity, 0.55f, 0.65f);
        Assert.Equal(["begins", "half"], log);
        window.Pass(0.5f);
        Assert.Equal(("Idle", 1), (player.Current, popup.Opacity));
        Assert.Equal(["begins", "half", "shown", "idle", "idle"], log[..5]);

        player.Set("isShow", false);
        Assert.Equal("Hide", player.Current);
        window.Pass(0.4f);
        Assert.Equal(("Hidden", 0), (player.Current, popup.Opacity));
    }

    [Fact]
    public void Hidden_it_ignores_triggers_and_starts_anew_with_its_flags_when_shown()
    {
        player.Set("isShow", true);
        window.Pass(0.2f);
        popup.Active = false;
        player.Trigger("showNow");
        player.Play("Hide");
        Assert.Equal("", player.Current);
        popup.Active = true;
        Assert.Equal("Show", player.Current);
        player.Trigger("showNow");
        Assert.Equal("Idle", player.Current);
    }

    [Theory]
    [InlineData(false, "Hide")]
    [InlineData(true, "Idle")]
    public void A_trigger_waits_for_its_state_until_it_is_taken_back(bool isTakenBack, string expected)
    {
        player.Set("isShow", true);
        player.Trigger("hideNow");
        Assert.Equal("Show", player.Current);
        if (isTakenBack) player.ResetTrigger("hideNow");
        window.Pass(0.6f);
        Assert.Equal(expected, player.Current);
    }

    [Fact]
    public void A_state_played_at_its_end_shows_that_and_runs_no_events()
    {
        player.Play("Show", 1);
        Assert.Equal(1, popup.Opacity);
        window.Frames(1);
        Assert.Empty(log);
        Assert.Throws<ArgumentException>(() => player.Play("Dance"));
    }
}
