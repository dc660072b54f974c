using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Harness;

namespace Quendrix.Engine.Tests.Widgets;

public sealed class ButtonTests : IDisposable
{
    private readonly HeadlessWindow window = new();
    private readonly List<string> log = [];

    public void Dispose() => window.Dispose();

    [Fact]
    public void All_who_wait_for_a_click_hear_of_it_though_the_first_sends_them_away_and_the_next_fails()
    {
        ErrorLog.Expect("as asked");
        var button = Add("Save");
        button.Clicked.Add(button.Clicked.Clear);
        button.Clicked.Add(static () => throw new InvalidOperationException("as asked"));
        button.Clicked.Add(() => log.Add("saved"));
        window.Press("Save");
        Assert.Equal(["saved"], log);
        window.Press("Save");
        Assert.Equal(["saved"], log);
    }

    [Fact]
    public void Enter_and_the_space_bar_click_what_the_tab_key_reached()
    {
        window.Stage.PlaySound = log.Add;
        Add("One").Clicked.Add(() => log.Add("one"));
        Add("Two", y: 100).Interactable = false;
        Add("Three", y: 200).Clicked.Add(() => log.Add("three"));
        window.Key(Key.Tab);
        window.Key(Key.Enter);
        window.Key(Key.Tab);
        window.Key(Key.Space);
        Assert.Equal(["click", "one", "click", "three"], log);
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void A_button_that_cannot_be_used_keeps_its_clicks_from_what_is_around_it(bool usable, int clicks)
    {
        var around = Add("Card");
        around.Size = new(400, 400);
        around.Clicked.Add(() => log.Add("card"));
        var inner = around.Add(new Button { Place = Place.TopLeft(100, 100, 100, 100), Interactable = usable });
        inner.Clicked.Add(() => log.Add("inner"));
        window.Hover(inner);
        window.Stage.Pointer.Press();
        window.Stage.Pointer.Release();
        Assert.Equal(clicks, log.Count);
        Assert.DoesNotContain("card", log);
    }

    private Button Add(string text, float y = 0) => window.Stage.Kept.Add(new Button
    {
        Place = Place.TopLeft(0, y, 200, 60), Children = [new Label { Text = text }],
    });
}
