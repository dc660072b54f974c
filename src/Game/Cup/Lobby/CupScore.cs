using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Cup.Lobby;

/// <summary>A club's points in a cup, and what its place pays.</summary>
internal sealed class CupScore : Panel
{
    private const string TEXT_UNDEFINED_SCORE = "–";

    /// <param name="points">Null for a club that hasn't played.</param>
    public CupScore(string label, int? points, int prize, bool isOwn)
    {
        Fill = isOwn ? Surface.Selected : Surface.Head;
        Radius = 16;
        Grow = 1;
        Flow = new RowFlow { Spacing = 12, Padding = new Insets(20, 6) };
        Children =
        [
            new Column(align: Align.Center)
            {
                Width = 0, Grow = 1,
                Children =
                [
                    new Label { Text = label, Style = Lettering.Small, SmallestSize = Lettering.Smallest },
                    new Label { Text = points is null ? TEXT_UNDEFINED_SCORE : $"{points}", Style = Lettering.Title },
                ],
            },
            new Amount(UIManager.IconType.Money, prize) { Active = prize > 0 },
        ];
    }
}
