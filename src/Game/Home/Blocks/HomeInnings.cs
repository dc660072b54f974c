using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Home.Blocks;

/// <summary>What one side scored: runs and wickets, and in how many overs.</summary>
public sealed class HomeInnings : Panel
{
    public HomeInnings(string? club, int runs, int wickets, MatchTimeLine end)
    {
        Fill = Surface.Foot;
        Radius = 14;
        Flow = new RowFlow { Spacing = 14, Padding = new Insets(18, 12) };
        Children =
        [
            new Label { Text = club ?? "", Style = Lettering.Body, SmallestSize = Lettering.Smallest, Wraps = true, MaxLines = 2, Grow = 1 },
            new Label { Text = $"{runs}/{wickets}", Style = Lettering.Strong, Width = 90, TextAlign = Align.End },
            new Label { Text = $"({MatchTexts.Overs(end.BallsBowled)})", Style = Lettering.Note, Width = 64, TextAlign = Align.End },
        ];
    }
}
