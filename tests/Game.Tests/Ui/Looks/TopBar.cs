using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Tests.Ui.Looks;

internal sealed class TopBar : Panel
{
    public TopBar(string title, string subtitle)
    {
        Place = Place.Top(112);
        Fill = new Fill(0xEE061A15, 0xAA061A15);
        Children =
        [
            new Panel { Place = Place.Bottom(2), Fill = Surface.Glass },
            new Row(18, new Insets(32, 0))
            {
                Place = Place.Fill,
                Children =
                [
                    new IconButton("menu", size: 72) { Radius = 18 },
                    new Column
                    {
                        Children =
                        [
                            new Label { Text = title, Style = Lettering.Page with { LineHeight = 0.75f } },
                            new Label { Text = subtitle, Style = Lettering.Note with { Color = Ink.Mint } },
                        ],
                    },
                    new Element { Width = 10 },
                    new Pill("clock", "Next match in", "00:42:10"),
                    new Gap(),
                    Count(IconType.Money, "1.25M"), Count(IconType.Token, "148"), Count(IconType.Health, "12"),
                    Count(IconType.Morale, "7"), Count(IconType.Rest, "25"),
                    new LevelRing { Level = "8", Progress = 0.65f },
                ],
            },
        ];
    }

    private static CountPill Count(IconType type, string text) => new(type, text, static () => { });
}
