using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Rewards.Levels;

/// <summary>What a level to come will bring: its reward, higher buildings, and what the shop sells from then on.</summary>
internal sealed class LevelRow : Panel
{
    public LevelRow(int level, Goods reward, bool isNext)
    {
        if (isNext) Fill = Surface.Good;
        Flow = new RowFlow { Spacing = 16, Padding = new Insets(28, 0) };
        var opens = LevelOpenings.Of(level);
        Children =
        [
            new Panel
            {
                Width = 64, Height = 64, Radius = 32, Fill = isNext ? Surface.Green : Surface.Tab,
                Children =
                [
                    new Label
                    {
                        Place = Place.Fill, Text = $"{level}", Style = Lettering.Heading with { Color = isNext ? Ink.White : Ink.Soft },
                        TextAlign = Align.Center, VerticalAlign = Align.Center,
                    },
                ],
            },
            new Column(4)
            {
                Width = 0, Grow = 1,
                Children =
                [
                    new RewardRow(18, Align.Start) { Style = Lettering.Strong, Goods = reward },
                    new Label { Text = opens.Text, Style = Lettering.Small with { LineHeight = 0.85f }, Wraps = true, Active = opens.Text.Length > 0 },
                ],
            },
            new Row { Children = [.. opens.Pictures] },
            new Panel { Place = Place.Bottom(2), InFlow = false, Fill = Surface.Line },
        ];
    }
}
