using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Fixtures.Lists;

/// <summary>One match: when it is or was, who meets whom, and how it went. A press leads to whatever there is to see of it.</summary>
internal sealed class MatchRow : Button
{
    public const float RowHeight = 92;

    /// <summary>
    /// As wide on both sides, so that the clubs stand in the middle. Where there is more room, the result gets its part of it.
    /// </summary>
    private const float SideWidth = 205;
    private const float MiddleWidth = 76;

    private readonly Panel competition = new() { Place = Place.Left(10), InFlow = false };
    private readonly Label date = new() { Style = Lettering.Strong };
    private readonly Label time = new() { Style = Lettering.Note };
    private readonly MatchRowSide home = new(isHome: true);
    private readonly MatchRowSide away = new(isHome: false);
    private readonly Label versus = new() { Style = Lettering.Strong with { Color = Ink.Green } };
    private readonly Badge live = new() { Text = Localize("live_now"), Color = Surface.Green };
    private readonly Label detail = new()
    {
        Style = Lettering.Small with { LineHeight = 0.76f }, Wraps = true, MaxLines = 4, SmallestSize = Lettering.Smallest, Width = 0, Grow = 1,
    };
    private readonly Image arrow = new() { Width = 24, Height = 24, SpriteName = "forward", Tint = Ink.Faint, CatchesPointer = false };
    private MatchData match;

    public MatchRow()
    {
        Height = RowHeight;
        Flow = new RowFlow { Spacing = 18, Padding = new Insets(34, 0, 28, 0) };
        Children =
        [
            competition, new Column { Width = SideWidth, Grow = 1, Children = [date, time] },
            home, new Row(align: Align.Center) { Width = MiddleWidth, Children = [versus, live] }, away,
            new Row(12) { Width = SideWidth, Grow = 1, Children = [detail, arrow] },
        ];
        Clicked.Add(() => MatchOpening.Open(match));
    }

    /// <summary>Says which side is which, above the rows.</summary>
    public static Row MakeHead(Place place) => new(18, new Insets(34, 0, 28, 0))
    {
        Place = place,
        Children =
        [
            new Element { Width = SideWidth, Grow = 1 }, Head("home_team", Align.End), new Element { Width = MiddleWidth }, Head("away_team", Align.Start),
            new Element { Width = SideWidth, Grow = 1 },
        ],
    };

    private static Label Head(string name, Align align) =>
        new() { Text = Localize(name), Style = Lettering.Small, TextAlign = align, Width = MatchRowSide.NarrowWidth, Grow = 1 };

    public void Show(MatchData match)
    {
        this.match = match;
        var state = MatchStates.Of(match);
        competition.Fill = ColorUtil.GetCompetitiveColor(match.LeagueType);
        var start = TimeFormat.ToLocal(match.Time);
        (date.Text, time.Text) = (start.FormatToDateLocale(), start.FormatToTimeLocale());
        Fill = state == MatchState.Playing ? Surface.Selected : Surface.Card;
        home.Show(match.HomeClub, state, match.HomeScore, match.HomeWicketLost, match.HomePlayTime, isWinner: match.IsHomeWon, match.IsPlayed);
        away.Show(match.AwayClub, state, match.AwayScore, match.AwayWicketLost, match.AwayPlayTime,
            isWinner: !match.IsHomeWon && match.Walkover != Walkover.Nobody, match.IsPlayed);
        (versus.Text, versus.Active, live.Active) = (state == MatchState.Played ? "–" : "VS", state != MatchState.Playing, state == MatchState.Playing);
        detail.Text = state == MatchState.Played ? match.WonByText() : "";
        arrow.Active = MatchOpening.CanOpen(match);
        CatchesPointer = arrow.Active || state == MatchState.Playing;
    }
}
