using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using Quendrix.Harness;

namespace Quendrix.Game.Tests.Ui;

public sealed class LookTests
{
    [Fact]
    public void Look()
    {
        using var window = new HeadlessWindow();
        window.Stage.Kept.Add(new Element
        {
            Place = Place.Fill,
            Children =
            [
                new PageGround(),
                new Card
                {
                    Place = Place.TopLeft(32, 140, 1180, 600), Title = "Next match", Note = "League · Day 12",
                    Accent = ColorPalette.MatchType.league,
                    Body = [new Stars { Value = 4 }, new Badge { Text = "W", Color = ColorPalette.form[0] }],
                    Foot = [new Label { Text = "Preparation", Style = Lettering.Medium }, new Meter { Value = 0.8f, Grow = 1 }, new Label { Text = "82%", Style = Lettering.Strong }],
                },
            ],
        });
        window.Frames(2);
        window.Picture("/tmp/look.png");
    }
}
