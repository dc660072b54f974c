using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Social.Rankings;

/// <summary>Where the manager's own club stands, what the next place takes, and the way there.</summary>
internal sealed class OwnPlace : Panel
{
    private readonly Label place = new() { Style = Lettering.Banner with { LineHeight = 1 }, TextAlign = Align.Center, SmallestSize = Lettering.Smallest };
    private readonly Competitor picture = new(92);
    private readonly Label name = new()
    {
        Style = Lettering.Strong with { LineHeight = 0.8f }, SmallestSize = Lettering.Smallest, Wraps = true, MaxLines = 2, Width = 0, Grow = 1,
    };

    private readonly Label score = new() { Style = Lettering.Strong };
    private readonly Meter way = new(16);
    private readonly Label next = new() { Style = Lettering.Note, SmallestSize = Lettering.Smallest, Wraps = true, MaxLines = 2 };

    /// <summary>Managers are ahead of others with the same score, but alliances may have a higher level.</summary>
    private readonly int lead;

    public OwnPlace(Ranking ranking)
    {
        lead = ranking.IsOfClubs ? 0 : 1;
        (Fill, Radius, Height, ClipsChildren) = (Surface.Head, 22, 140, true);
        Flow = new RowFlow { Spacing = 20, Padding = new Insets(0, 0, 24, 0), Vertical = Align.Stretch };
        Children =
        [
            new Panel
            {
                Width = 122, Fill = Surface.Green, Flow = new ColumnFlow { Vertical = Align.Center, Padding = new Insets(6, 0) },
                Children =
                [
                    new Label { Text = Localize("ranking_place"), Style = Lettering.Small with { Color = Ink.White }, TextAlign = Align.Center }, place,
                ],
            },
            new Row { Children = [picture] },
            new Column(6, align: Align.Center) { Width = 0, Grow = 1, Children = [new Row(16) { Children = [name, score] }, way, next] },
            new Row
            {
                Active = ranking.Page is not null,
                Children = [new TextButton(Localize("play_now"), () => IPageMenu.Current!.OpenPage(ranking.Page!)) { Weight = ButtonWeight.Gold }],
            },
        ];
    }

    public void Show(RankingRow own, IReadOnlyList<RankingRow> rows)
    {
        (place.Text, name.Text, score.Text) = ($"{own.Place:#,0}", own.Name, $"{own.Score:#,0}");
        picture.Show(own);
        var ahead = rows.LastOrDefault(row => row.Place < own.Place && row.Score > own.Score);
        way.Value = own.Score <= 0 ? 0 : ahead is null ? 1 : (float)own.Score / ahead.Score;
        // Nobody is ahead who has as many.
        next.Text = ahead is null ? Localize(own.Score > 0 ? "ranking_nobody_ahead" : "ranking_be_first")
            : Localize("ranking_next", ahead.Score - own.Score + lead, rows.First(row => row.Score == ahead.Score).Place);
    }
}
