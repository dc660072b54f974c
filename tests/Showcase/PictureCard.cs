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
        Padding = new Insets(28, 20);
        Spacing = 22;
        Body =
        [
            new Row(16) { Children = [new Flag("IN", 80), new Flag("TH", 80), new Flag("AU", 80), new Flag("GBR", 80), new Flag("ZA", 80) { Grey = true }] },
            new Row(16) { Children = [Icon("clock"), Icon("calendar"), Icon("menu"), Icon("plus"), Icon("close"), new Spinner()] },
            new Row(16) { Children = [new Stars { Value = 4 }, new FormBadges { Results = "WTL" }] },
            new Meter { Value = 0.82f },
        ];
    }

    private static Image Icon(string name) => new() { SpriteName = name, Tint = Ink.Green, Width = 48, Height = 48 };
}
