using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Harness;

namespace Quendrix.Engine.Tests.Input;

public sealed class KeyboardTests : IDisposable
{
    private readonly HeadlessWindow window = new();

    public void Dispose() => window.Dispose();

    [Fact]
    public void Tab_goes_round_what_can_be_used_and_stays_in_an_open_popup()
    {
        var page = window.Stage.Kept.Add(new Element
        {
            Children = [Button("a"), Button("b"), Button("c"), new Engine.Widgets.Button { Name = "only to be seen", CatchesPointer = false }, Button("d")],
        });
        ((Element)page.Children[1]).Interactable = false;
        page.Children[2].Active = false;
        Assert.Equal("a d a", Tab(3));
        Assert.Equal("d a", Tab(2, back: true));

        var popup = page.Add(new Element { HoldsFocus = true, Children = [Button("yes"), Button("no")] });
        Assert.Equal("yes no yes", Tab(3));
        popup.Destroy();
        Assert.Null(window.Stage.Keyboard.Focused);
        Assert.Equal("a", Tab(1));
    }

    [Fact]
    public void Enter_and_space_click_what_has_the_focus_and_others_hear_what_nobody_wants()
    {
        var unclaimed = new List<Key>();
        window.Stage.Keyboard.Unclaimed += press => unclaimed.Add(press.Key);
        var button = window.Stage.Kept.Add(Button("Play"));
        window.Key(Key.Enter);
        window.Key(Key.Tab);
        window.Key(Key.Enter);
        window.Key(Key.Space);
        button.Interactable = false;
        window.Key(Key.Enter);
        window.Key(Key.Escape);
        Assert.Equal(2, button.Clicks);
        Assert.Equal([Key.Enter, Key.Escape], unclaimed);
    }

    [Fact]
    public void Arrows_lead_who_goes_by_keys_to_what_lies_there()
    {
        var page = window.Stage.Kept.Add(new Element { Children = [new PlainButton("a"), new PlainButton("b", x: 300), new PlainButton("c", y: 200)] });
        window.Press("b");
        window.Key(Key.Left);
        Assert.Equal(page.Children[1], window.Stage.Keyboard.Focused);
        window.Stage.Keyboard.FocusByKeys((Element)page.Children[1]);
        foreach (var (key, place) in new[] { (Key.Right, 1), (Key.Left, 0), (Key.Down, 2), (Key.Up, 0) })
        {
            window.Key(key);
            Assert.Equal(page.Children[place], window.Stage.Keyboard.Focused);
        }
    }

    private static PlainButton Button(string name) => new(name) { Name = name };

    private string Tab(int times, bool back = false)
    {
        var names = new List<string?>();
        for (var i = 0; i < times; i++)
        {
            window.Key(Key.Tab, shift: back);
            names.Add(window.Stage.Keyboard.Focused?.Name);
        }
        return string.Join(' ', names);
    }
}
