using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Hints;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance;
using SkiaSharp;

namespace Quendrix.Game.Alliance.Playoffs;

/// <summary>The league's week as a path: what is done, what today is for, and what comes.</summary>
internal sealed class LeagueWeekSteps : Panel
{
    /// <summary>Each step points to the next.</summary>
    private const float Tip = 30;
    private const float Spacing = 10;
    private static readonly List<AllianceLeagueStatus> Periods = [.. Enum.GetValues<AllianceLeagueStatus>().Skip(1)];
    private static readonly SKColor Done = 0xFF146C4D;
    private static readonly SKColor Coming = 0xFF1D4F3F;

    private string shown = "";

    public LeagueWeekSteps()
    {
        (Radius, ClipsChildren) = (24, true);
        Flow = new RowFlow { Vertical = Align.Stretch };
    }

    /// <param name="current">None: the alliance doesn't play this week.</param>
    public void Show(AllianceLeagueStatus current)
    {
        var days = Periods.ConvertAll(LeagueDays.Of);
        var what = $"{current} {string.Join(' ', days)}";
        if (what == shown) return;
        shown = what;
        DestroyChildren();
        foreach (var (i, period) in Periods.Index()) Add(new Step(period, current, days[i]));
    }

    /// <summary>A step with its tip, which reaches into the next one.</summary>
    private sealed class Step : Element, IExplained
    {
        private readonly AllianceLeagueStatus period;
        private readonly SKColor colour;

        public Step(AllianceLeagueStatus period, AllianceLeagueStatus current, string days)
        {
            this.period = period;
            var (isNow, isDone) = (period == current, period < current);
            colour = isNow ? Surface.Head : isDone ? Done : Coming;
            (Width, Grow, CatchesPointer) = (0, 1, true);
            Flow = new RowFlow { Spacing = 16, Padding = new Insets(period == Periods[0] ? 28 : Tip + 28, 0, 8, 0) };
            Children =
            [
                new Panel
                {
                    Width = 72, Height = 72, Radius = 36, Fill = isNow ? Ink.Gold : isDone ? Surface.Green : Surface.Glass,
                    Opacity = isNow || isDone ? 1 : 0.7f,
                    Children = [new Image { Place = Place.Center(42, 42), SpriteName = isDone ? "check" : PictureOf(period) }],
                },
                new Column(0)
                {
                    Width = 0, Grow = 1,
                    Children =
                    [
                        new Label
                        {
                            Text = days, Style = Lettering.Note with { Color = isNow ? Ink.Soft : Ink.Mint, LineHeight = 0.9f },
                            SmallestSize = Lettering.Smallest, Wraps = true, MaxLines = 2,
                        },
                        new Label
                        {
                            Text = Localize($"al_week_{(int)period}"), Style = Lettering.Heading with { Size = 28, Color = isNow ? Ink.Green : Ink.White },
                            SmallestSize = Lettering.Smallest,
                        },
                    ],
                },
            ];
        }

        public Element Explain() => HintBubble.Text(Localize(period switch
        {
            AllianceLeagueStatus.PaticipationPeriod => "participation_period_info",
            AllianceLeagueStatus.DraftingSquadPeriod => "drafting_period_info",
            _ => "league_day_info",
        }));

        protected override void Draw(SKCanvas canvas, Vector2 size)
        {
            var (isFirst, isLast) = (period == Periods[0], period == Periods[^1]);
            var (left, right) = (isFirst ? 0 : Spacing / 2, isLast ? size.X : size.X - Spacing / 2);
            using var edges = new SKPathBuilder();
            edges.MoveTo(left, 0);
            edges.LineTo(right, 0);
            if (!isLast) edges.LineTo(right + Tip, size.Y / 2);
            edges.LineTo(right, size.Y);
            edges.LineTo(left, size.Y);
            if (!isFirst) edges.LineTo(left + Tip, size.Y / 2);
            using var shape = edges.Detach();
            using var paint = new SKPaint { IsAntialias = true, Color = colour };
            canvas.DrawPath(shape, paint);
        }

        private static string PictureOf(AllianceLeagueStatus period) => period switch
        {
            AllianceLeagueStatus.PaticipationPeriod => "alliance",
            AllianceLeagueStatus.DraftingSquadPeriod => "squad",
            AllianceLeagueStatus.SemiFinalMatchPeriod => "duel",
            _ => "cup",
        };
    }
}
