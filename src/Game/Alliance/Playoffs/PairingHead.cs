using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Players.Widgets;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance.League;

namespace Quendrix.Game.Alliance.Playoffs;

/// <summary>Two alliances and between them their points; before the first match, how strong they are.</summary>
internal sealed class PairingHead : Row
{
    private static readonly TextStyle Points = Lettering.Hero with { Size = 68, LineHeight = 0.9f };

    /// <param name="points">Null before the first match is over.</param>
    public PairingHead(AllianceTeamMatchModel pairing, (int Home, int Away)? points, AllianceLeagueMatchDataModel teams) : base(22)
    {
        Height = 160;
        var left = teams.Matches.Count(static match => !match.MatchDone);
        var note = left == 0 ? "" : Localize(left == 1 ? "al_match_to_play" : "al_matches_to_play", left);
        Children =
        [
            Text(pairing.AllianceA, isHome: true, points is not null), Badge(pairing.AllianceA),
            new Column(0, horizontal: Align.Center)
            {
                Width = 220,
                Children =
                [
                    new Label { Text = points is var (home, away) ? $"{home} : {away}" : Localize("al_versus"), Style = Points },
                    new Label { Text = note, Style = Lettering.Note, Active = note.Length > 0, SmallestSize = Lettering.Smallest },
                ],
            },
            Badge(pairing.AllianceB), Text(pairing.AllianceB, isHome: false, points is not null),
        ];
    }

    private static AllianceLeagueManager League => AllianceLeagueManager.Instance;

    private static AllianceBadge Badge(Guid alliance)
    {
        var badge = new AllianceBadge(120);
        badge.Set(League.NameOf(alliance), alliance);
        return badge;
    }

    private static Column Text(Guid alliance, bool isHome, bool hasBegun)
    {
        var (column, align) = (new Column(4, horizontal: isHome ? Align.End : Align.Start) { Width = 0, Grow = 1 }, isHome ? Align.End : Align.Start);
        column.Add(new Label { Text = League.NameOf(alliance), Style = Lettering.Title, TextAlign = align, SmallestSize = Lettering.Smallest });
        if (!hasBegun && League.Preview is { } preview)
        {
            var ability = alliance == preview.HomeAllianceID ? preview.HomeAvgCA : preview.AwayAvgCA;
            var stars = new QualityStarGroup();
            stars.SetQuality(ability);
            column.Add(stars);
            column.Add(Note(Localize("al_strength", DataManager.Instance.Quality.GetQualityPercent(ability).FormatPercent1Point())));
        }
        // Before the final it is that of the semi-final.
        if (League.AllianceLeagueTableData!.CompletedMatch.Count > 0) column.Add(Note(AllianceLeagueTexts.TellRate(RateOf(alliance))));
        return column;
    }

    private static Label Note(string text) => new() { Text = text, Style = Lettering.Note, SmallestSize = Lettering.Smallest };

    private static float RateOf(Guid alliance) => League.AllianceLeagueTableData!.GetRate(League.AllianceLeagueInfo.GetValueOrDefault(alliance));
}
