using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Live;

namespace Quendrix.Game.Reports.Popup;

/// <summary>What a club scored, and in how many overs.</summary>
internal sealed class ReportSide : Column
{
    public ReportSide(ClubData club, LiveStats.TeamStats stats) : base(2, horizontal: Align.Center)
    {
        (Width, Grow) = (0, 1);
        Children =
        [
            new ClubEmblem(104, club.GetClubInfoData()),
            new Label { Text = club.Name, Style = Lettering.Heading, SmallestSize = Lettering.Smallest },
            new Label { Text = $"{stats.Runs}/{stats.WicketsLost}", Style = Lettering.Score with { LineHeight = 0.8f } },
            new Label { Text = Localize("overs_short", MatchTexts.Overs(stats.playTime.BallsBowled)), Style = Lettering.Note },
        ];
    }
}
