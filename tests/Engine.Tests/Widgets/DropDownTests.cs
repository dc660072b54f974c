using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Harness;

namespace Quendrix.Engine.Tests.Widgets;

public sealed class DropDownTests : IDisposable
{
    private readonly HeadlessWindow window = new();
    private readonly DropDown countries;
    private readonly List<string> log = [];

    public DropDownTests()
    {
        countries = window.Stage.Kept.Add(new DropDown
        {
            Name = "countries", Place = Place.TopLeft(100, 100, 400, 60), Caption = "Select your country",
            Options =
            [
                new("Favourites") { CanBeChosen = false, HasDivider = true },
                .. Enumerable.Range(1, 200).Select(static i => new DropDownOption($"Country {i}")),
            ],
        });
        countries.Changed.Add(index => log.Add($"{index} {countries.Caption}"));
        countries.Caption = "Select your country";
    }

    public void Dispose() => window.Dispose();

    [Fact]
    public void An_option_far_down_the_list_is_found_and_chosen()
    {
        window.Press("Select your country");
        window.ScrollTo("Country 40", over: "Country 3");
        window.Press("Country 40");
        Assert.Equal(["40 Country 40"], log);
        Assert.False(window.Shows("Country 41"));

        window.Press("countries");
        Assert.True(window.Shows("Country 39"));
        countries.Chosen = -1;
        Assert.Equal("", countries.Caption);
    }

    [Fact]
    public void A_press_beside_the_list_closes_it_and_does_nothing_else()
    {
        var button = window.Stage.Kept.Add(new PlainButton("Next", 1000, 100));
        window.Press("countries");
        window.Press(1050, 120);
        Assert.Equal((0, 0, false), (button.Clicks, log.Count, countries.IsOpen));
        window.Press("Next");
        Assert.Equal(1, button.Clicks);
    }

    [Fact]
    public void Keys_open_it_pass_over_headings_choose_and_close()
    {
        countries.SetSilently(2);
        window.Key(Key.Tab);
        window.Key(Key.Down);
        for (var i = 0; i < 3; i++) window.Key(Key.Up);
        window.Key(Key.Enter);
        Assert.Equal(["1 Country 1"], log);
        window.Key(Key.Enter);
        Assert.True(countries.IsOpen);
        window.Key(Key.Escape);
        Assert.False(countries.IsOpen);
        Assert.Same(countries, window.Stage.Keyboard.Focused);
    }

    [Theory]
    [InlineData(100, false)]
    [InlineData(900, true)]
    public void The_list_opens_where_there_is_room_and_goes_with_its_page(float y, bool above)
    {
        countries.Place = Place.TopLeft(100, y, 400, 60);
        window.Press("countries");
        var list = window.Find<Element>("Country 1", within: "DropDownList").WorldRect;
        Assert.Equal(above, list.Y > countries.WorldRect.Y);
        countries.Active = false;
        window.Frames(1);
        Assert.False(window.Shows("Country 1"));
    }
}
