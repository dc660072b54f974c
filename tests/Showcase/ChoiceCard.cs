using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;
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
        Padding = new Insets(28, 20);
        Spacing = 20;
        Body =
        [
            new Row
            {
                Children =
                [
                    new Segments(Say("Regular", "ปกติ"), Say("Power play", "พาวเวอร์เพลย์")), new Gap(),
                    new Switch { Name = "sound", IsOn = true },
                ],
            },
            new Row(16) { Children = [new CheckBox(Say("Music", "เพลง")) { Name = "music", IsOn = true }, slider, volume] },
            new DropDown { Name = "country", Options = Countries(), Chosen = 0 },
            new InputField { Name = "name", Placeholder = Say("Your name", "ชื่อของคุณ"), CharacterLimit = 15 },
        ];
    }

    private static DropDownOption[] Countries() =>
    [
        Country("in", "India", "อินเดีย"), Country("th", "Thailand", "ไทย"),
        Country("gb", "England", "อังกฤษ"), Country("au", "Australia", "ออสเตรเลีย"),
    ];

    private static DropDownOption Country(string flag, string english, string thai) =>
        new(Say(english, thai), Engine.Stage.Current.Services.Sprites[$"flags/{flag}"]);
}
