using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Live;

namespace Quendrix.Game.Reports.Popup;

/// <summary>What a club scored, and in how many overs; its emblem stands outside.</summary>
internal sealed class ReportSide : Row
{
    public ReportSide(ClubData club, LiveStats.TeamStats stats, bool isHome, bool isWinner) : base(16)
    {
        (Width, Grow) = (0, 1);
        var color = isWinner ? Ink.White : Ink.Mint;
        Node[] parts =
        [
            new ClubEmblem(104, club.GetClubInfoData()),
            new Column(horizontal: Align.Center)
            {
                Width = 0, Grow = 1,
                Children =
                [
                    new Label { Text = club.Name, Style = Lettering.Strong with { Color = color, LineHeight = 0.9f }, SmallestSize = Lettering.Smallest },
                    new Label { Text = $"{stats.Runs}/{stats.WicketsLost}", Style = Lettering.Score with { Color = color, LineHeight = 0.75f } },
                    new Label
                    {
                        Text = Localize("overs_short", MatchTexts.Overs(stats.playTime.BallsBowled)),
                        Style = Lettering.Small with { Color = color, LineHeight = 0.9f },
                    },
                ],
            },
        ];
        Children = isHome ? parts : [.. parts.Reverse()];
    }
}
