using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Fixtures.Older;

/// <summary>When a guest came, how it went for both sides, and below it in green or red who won.</summary>
internal sealed class ChallengedMatchRecordNode : Panel
{
    public ChallengedMatchRecordNode(MatchData match)
    {
        (Fill, Radius, ClipsChildren) = (Surface.Head, 18, true);
        Flow = new ColumnFlow();
        Children =
        [
            new Row(24, new Insets(24, 16))
            {
                Children =
                [
                    new Label { Text = TimeFormat.ToLocal(match.Time).FormatToTimeLocale(), Style = Lettering.Note, Width = 90 },
                    BadgeOf(match.HomeClub), ScoreOf(match.HomeScore, match.HomeWicketLost), BadgeOf(match.AwayClub),
                    ScoreOf(match.AwayScore, match.AwayWicketLost),
                ],
            },
            new Panel
            {
                Height = 52, Fill = match.IsHomeWon ? Surface.Green : ColorPalette.Font.notice_red,
                Children =
                [
                    new Label
                    {
                        Place = Place.Inside(new Insets(24, 0)), TextAlign = Align.Center, VerticalAlign = Align.Center,
                        Text = match.WonByText(), Style = Lettering.Strong with { Color = Ink.White }, SmallestSize = Lettering.Smallest,
                    },
                ],
            },
        ];
    }

    private static ClubBadge BadgeOf(ClubInfoData club)
    {
        var badge = new ClubBadge();
        badge.Show(club);
        return badge;
    }

    private static Label ScoreOf(int runs, int wickets) => new() { Text = $"{runs}/{wickets}", Style = Lettering.Title };
}
