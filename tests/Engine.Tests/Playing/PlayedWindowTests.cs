using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Harness;

namespace Quendrix.Engine.Tests.Playing;

public sealed class PlayedWindowTests : IDisposable
{
    private readonly HeadlessWindow window = new();

    public void Dispose() => window.Dispose();

    [Fact]
    public void The_button_under_a_text_is_pressed_though_a_title_says_the_same()
    {
        var button = new PlainButton("Save", 100, 300);
        Show(new Label { Text = "Save", Place = Place.TopLeft(100, 100, 200, 60) }, button, new PlainButton("Save all", 500, 300));
        window.Press("Save");
        window.Press("Save", within: "PlainButton");
        Assert.Equal(2, button.Clicks);
    }

    public static TheoryData<string, Action<PlainButton, Element>, string> Obstacles => new()
    {
        { "covered", (_, page) => page.Add(new Panel { Name = "Curtain", Place = Place.Fill }), "covered by Panel Curtain" },
        { "switched off", (_, page) => page.Interactable = false, "switched off" },
        { "hidden", (button, _) => button.Active = false, "hidden" },
        { "transparent", (_, page) => page.Opacity = 0, "out of view" },
        { "outside", (button, _) => button.Position = new(-500, 0), "out of view" },
        { "cut off", (button, page) => (page.ClipsChildren, page.Place) = (true, Place.TopLeft(0, 0, 90, 90)), "out of view" },
        { "twice", (_, page) => page.Add(new PlainButton("Save", 400, 100)), "can mean 2 things" },
    };

    [Theory]
    [MemberData(nameof(Obstacles))]
    public void What_a_person_could_not_press_says_why(string _, Action<PlainButton, Element> hinder, string reason)
    {
        var button = new PlainButton("Save", 100, 100);
        var page = Show(button);
        window.Press("Save");
        hinder(button, page);
        Assert.Contains(reason, Assert.Throws<PlayException>(() => window.Press("Save")).Message);
        Assert.Equal(1, button.Clicks);
    }

    private Element Show(params Element[] children) =>
        window.Stage.Kept.Add(new Element { Name = "Page", Place = Place.Fill, Children = children });
}
