using Quendrix.Game.Tutorial.Guiding;
using Quendrix.Game.Tutorial.Steps;
using Quendrix.Harness;

namespace Quendrix.Game.Tests.Tutorial;

/// <summary>The rules by which steps follow each other.</summary>
public sealed class TutorialMachineTests : IDisposable
{
    private readonly HeadlessWindow window = new();

    public void Dispose() => window.Dispose();

    [Fact]
    public void An_event_comes_before_the_end_of_a_step_that_finished_in_the_same_frame()
    {
        var machine = Start("""
            { "a": { "do": [{ "action": "Wait", "seconds": 0 }], "on": { "pressed": "b", "finished": "c" } }, "b": {}, "c": {} }
            """);
        machine.Send("pressed");
        window.Frames(1);
        Assert.Equal("b", machine.Current);
    }

    [Fact]
    public void What_happens_early_is_heard_in_its_order_and_what_means_nothing_is_passed_over()
    {
        var machine = Start("""
            {
              "a": { "do": [{ "action": "Wait", "seconds": 60 }], "on": { "one": "b" } },
              "any": { "on": { "leave": "d" } },
              "b": { "do": [{ "action": "Wait", "seconds": 60 }], "on": { "two": "c" } },
              "c": { "do": [{ "action": "Wait", "seconds": 60 }] },
              "d": {}
            }
            """);
        machine.Send("two");
        machine.Send("one");
        machine.Send("two");
        window.Frames(1);
        Assert.Equal("c", machine.Current);
        machine.Send("leave");
        window.Frames(1);
        Assert.Equal("d", machine.Current);
    }

    private TutorialMachine Start(string script)
    {
        var machine = new TutorialMachine(TutorialScript.Parse(script), new TutorialGuide());
        window.Stage.Kept.Add(machine);
        return machine;
    }
}
