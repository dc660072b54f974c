using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Live;
using SkiaSharp;

namespace Quendrix.Game.Reports;

/// <summary>One figure of both sides, home on the left, and a bar that is longer on the better one's side.</summary>
public sealed class StatisticRow : Column
{
    private readonly Func<LiveStats.TeamStats, float?> figureOf;
    private readonly Label home = new() { Style = Lettering.Strong, Width = 100 };
    private readonly Label away = new() { Style = Lettering.Strong, Width = 100, TextAlign = Align.End };
    private readonly Panel homeBar = new() { Width = 0 };
    private readonly Panel awayBar = new() { Width = 0 };

    /// <param name="name">The key of the figure's name.</param>
    /// <param name="figureOf">Null as long as a side has none.</param>
    public StatisticRow(string name, Func<LiveStats.TeamStats, float?> figureOf) : base(2)
    {
        this.figureOf = figureOf;
        Add(new Row
        {
            Children =
            [
                home,
                new Label { Text = Localize(name), Style = Lettering.Note, SmallestSize = Lettering.Smallest, TextAlign = Align.Center, Width = 0, Grow = 1 },
                away,
            ],
        });
        Add(new Panel
        {
            Height = 10, Radius = 5, ClipsChildren = true, Flow = new RowFlow { Spacing = 4, Vertical = Align.Stretch },
            Children = [homeBar, awayBar, new Panel { Place = Place.Fill, InFlow = false, Radius = 5, BorderColor = Surface.Track, BorderWidth = 2 }],
        });
    }

    /// <summary>Of the two clubs.</summary>
    public (SKColor Home, SKColor Away) Colors
    {
        set => (homeBar.Fill, awayBar.Fill) = value;
    }

    public int Decimals { get; init; }

    public bool IsLessBetter { get; init; }

    /// <summary>It grows ball by ball, unlike a rate.</summary>
    public bool IsCount { get; init; }

    /// <param name="homePart">So much of the home side's innings is compared. Rates stay as they are.</param>
    /// <param name="awayPart">The same for the guests.</param>
    public void Show(LiveStats.TeamStats homeStats, LiveStats.TeamStats awayStats, float homePart = 1, float awayPart = 1)
    {
        var (one, other) = (Read(figureOf(homeStats), homePart), Read(figureOf(awayStats), awayPart));
        home.Text = one?.ToString($"N{Decimals}") ?? "–";
        away.Text = other?.ToString($"N{Decimals}") ?? "–";
        var share = one + other > 0 ? one / (one + other) ?? 0.5f : 0.5f;
        if (IsLessBetter) share = 1 - share;
        (homeBar.Grow, awayBar.Grow) = (share, 1 - share);
        homeBar.Opacity = awayBar.Opacity = one is null || other is null ? 0.3f : 1;
    }

    /// <summary>Rounded, so that the bar shows what is read.</summary>
    private float? Read(float? figure, float part) =>
        figure is { } whole ? MathF.Round(IsCount ? whole * part : whole, Decimals, MidpointRounding.AwayFromZero) : null;
}
