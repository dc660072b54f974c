using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;
using static Quendrix.Showcase.ShowcaseScene;

namespace Quendrix.Showcase;

internal sealed class PictureCard : Card
{
    public PictureCard()
    {
        Title = Say("Pictures", "รูปภาพ");
        Accent = ColorPalette.MatchType.association;
        Body =
        [
            new Column(22, Sample.CardPadding)
            {
                Children =
                [
                    new Row(16) { Children = [Flag("in"), Flag("th"), Flag("au"), Flag("gb"), new Image { SpriteName = "flags/za", Width = 80, Height = 60, Grey = true }] },
                    new Row(16) { Children = [Icon("clock"), Icon("calendar"), Icon("menu"), Icon("plus"), Icon("close"), new Spinner()] },
                    new Row(16) { Children = [new Stars { Value = 4 }, Result("W", 0), Result("D", 1), Result("L", 2)] },
                    new Meter { Value = 0.82f },
                ],
            },
        ];
    }

    private static Image Flag(string country) => new() { SpriteName = $"flags/{country}", Width = 80, Height = 60 };

    private static Image Icon(string name) => new() { SpriteName = name, Tint = Ink.Green, Width = 48, Height = 48 };

    private static Badge Result(string letter, int form) => new() { Text = letter, Color = ColorPalette.form[form] };
}
