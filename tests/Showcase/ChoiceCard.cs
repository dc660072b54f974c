using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;
using SkiaSharp;
using static Quendrix.Showcase.ShowcaseScene;

namespace Quendrix.Showcase;

internal sealed class ChoiceCard : Card
{
    private readonly Label volume = new() { Style = Lettering.Body, Width = 80 };

    public ChoiceCard()
    {
        var slider = new Slider { Name = "volume", Max = 100, WholeNumbers = true, Height = 44, Grow = 1 };
        slider.Changed.Add(value => volume.Text = $"{value} %");
        slider.Value = 40;
        Title = Say("Choices", "ตัวเลือก");
        Accent = ColorPalette.MatchType.champion_league;
        Body =
        [
            new Column(20, Sample.CardPadding)
            {
                Children =
                [
                    Tabs(Say("Regular", "ปกติ"), Say("Power play", "พาวเวอร์เพลย์")),
                    new Row(16) { Children = [Tick("music"), new Label { Text = Say("Music", "เพลง"), Style = Lettering.Body, Width = 120 }, slider, volume] },
                    new DropDown { Name = "country", Height = 60, Options = Countries(), Chosen = 0 },
                ],
            },
        ];
    }

    private static DropDownOption[] Countries() =>
    [
        Country("in", "India", "อินเดีย"), Country("th", "Thailand", "ไทย"), Country("gb", "England", "อังกฤษ"), Country("au", "Australia", "ออสเตรเลีย"),
    ];

    private static DropDownOption Country(string flag, string english, string thai) =>
        new(Say(english, thai), Engine.Stage.Current.Services.Sprites[$"flags/{flag}"]);

    private static Toggle Tick(string name) => new()
    {
        Name = name, Width = 44, Height = 44,
        Look = new PanelLook { Fill = SKColors.White, Radius = 12, BorderColor = Ink.Green, BorderWidth = 3 },
        OnFace = new Panel { Place = Place.Inside(new Insets(10)), Fill = Ink.Green, Radius = 6, CatchesPointer = false },
        IsOn = true,
    };

    private static Panel Tabs(params string[] texts)
    {
        var group = new ToggleGroup();
        var bar = new Panel { Fill = Surface.Deep, Radius = 30, Flow = new RowFlow { Padding = new Insets(6) } };
        foreach (var text in texts)
            bar.Add(new Toggle
            {
                Width = 0, Height = 48, Grow = 1, Flow = new RowFlow { Horizontal = Align.Center }, Group = group, IsOn = text == texts[0],
                OnFace = new Panel { Place = Place.Fill, InFlow = false, Fill = new Fill(0xFF00A832, 0xFF00A832), Radius = 24, CatchesPointer = false },
                Children = [new Label { Text = text, Style = Lettering.Medium with { Color = Ink.White } }],
            });
        return bar;
    }
}
