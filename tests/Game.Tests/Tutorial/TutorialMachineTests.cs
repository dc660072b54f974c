using Newtonsoft.Json.Linq;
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

    /// <summary>A misspelt word would be passed over in silence.</summary>
    [Theory]
    [InlineData("tutorial.json")]
    [InlineData("help.json")]
    public void Each_word_of_a_script_is_understood_and_each_event_leads_somewhere(string file)
    {
        var script = JObject.Parse(File.ReadAllText(Path.Combine(Repository.Root, "assets", "data", file)));
        foreach (var step in script.SelectTokens("$..do").Select(static actions => (JObject)actions.Parent!.Parent!))
        {
            foreach (var next in step["on"]?.Children<JProperty>() ?? []) Assert.True(step.Parent!.Parent![(string)next.Value!] is JObject, $"{next}");
            foreach (var action in step["do"]!.Cast<JObject>())
            {
                var type = typeof(TutorialMachine).Assembly.GetType($"{typeof(TutorialMachine).Namespace}.Actions.{action["action"]}");
                var words = type!.GetProperties().Select(static property => char.ToLowerInvariant(property.Name[0]) + property.Name[1..]);
                Assert.Subset(words.Append("action").ToHashSet(), action.Properties().Select(static word => word.Name).ToHashSet());
            }
        }
    }

    private TutorialMachine Start(string script)
    {
        var machine = new TutorialMachine(TutorialScript.Parse(script), new TutorialGuide());
        window.Stage.Kept.Add(machine);
        return machine;
    }
}
