using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Popup;

/// <summary>Who came first at something, and who second.</summary>
internal sealed class MatchReportTopPerformerNode : Panel
{
    private const int MostNames = 2;

    private readonly string format;

    public MatchReportTopPerformerNode(CARDTYPE type, string title, IReadOnlyList<TopPerformers> places)
    {
        format = type is CARDTYPE.BestStrikeRates or CARDTYPE.BestEconomies ? "0.00" : "0";
        (Fill, Radius, ClipsChildren) = (Surface.Head, 20, true);
        (Width, Grow) = (0, 1);
        Flow = new ColumnFlow { Spacing = 8, Padding = new Insets(16, 24, 16, 16) };
        Add(new Panel { Place = Place.Top(8), InFlow = false, Fill = ColorPalette.Node.TopPerformerBackgroundCard.GetImageColor(type) });
        Add(new Label { Text = title, Style = Lettering.Strong, SmallestSize = Lettering.Smallest, TextAlign = Align.Center });
        if (places.Count == 0) Add(new Label { Text = Localize("nobody"), Style = Lettering.Body, TextAlign = Align.Center });
        else Add(First(places[0]));
        Add(new Gap());
        if (places.Count > 1) Add(Second(places[1]));
    }

    private Column First(TopPerformers place) => new(4, horizontal: Align.Center)
    {
        Children =
        [
            new Row(12, align: Align.Center) { Children = [.. place.Players.Take(MostNames).Select(static entry => Shirt(entry.Team, entry.Player))] },
            new Label { Text = NamesOf(place), Style = Lettering.Medium, SmallestSize = Lettering.Smallest, TextAlign = Align.Center },
            new Label { Text = place.Value.ToString(format), Style = Lettering.Score with { Color = Ink.Green, LineHeight = 0.8f } },
        ],
    };

    private Row Second(TopPerformers place) => new(10)
    {
        Children =
        [
            .. place.Players.Take(MostNames).Select(static entry => entry.Team.Club).Distinct()
                .Select(static club => new ClubEmblem(40, club.GetClubInfoData())),
            new Label
            {
                Text = $"2. {NamesOf(place)}", Style = Lettering.Note with { LineHeight = 0.9f }, SmallestSize = Lettering.Smallest, Wraps = true,
                MaxLines = 2, Grow = 1, Width = 0,
            },
            new Label { Text = place.Value.ToString(format), Style = Lettering.Strong },
        ],
    };

    private static Row Shirt(TeamData team, PlayerData player) => new(4)
    {
        Children =
        [
            new JerseyImage { Jersey = team.Club.GetActiveJerseyData(), Number = player.ShirtNumber, Width = 70, Height = 70 },
            new ClubEmblem(40, team.Club.GetClubInfoData()),
        ],
    };

    private static string NamesOf(TopPerformers place)
    {
        var names = string.Join(", ", place.Players.Take(MostNames).Select(static entry => PlayerUtils.GetShortName(entry.Player)));
        return place.Players.Count > MostNames ? $"{names} {Localize("and_more_people", place.Players.Count - MostNames)}" : names;
    }
}
