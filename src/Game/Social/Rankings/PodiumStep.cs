using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Social.Rankings;

/// <summary>One of the first three, on a step of the podium. The better, the higher.</summary>
internal sealed class PodiumStep : Column
{
    private static readonly (Fill Metal, float Emblem, float Height)[] Steps =
    [
        (new Fill(0xFFFFD95C, 0xFFE39B1B), 164, 1), (new Fill(0xFFEEF3F4, 0xFFA3B1B8), 156, 0.92f), (new Fill(0xFFE7A27A, 0xFFA55A33), 146, 0.84f),
    ];

    private const float CrownSize = 72;

    private readonly Competitor picture;
    private readonly Label name = new()
    {
        Style = Lettering.Strong with { LineHeight = 0.75f }, SmallestSize = Lettering.Smallest, TextAlign = Align.Center, Wraps = true, HighestHeight = 56,
        VerticalAlign = Align.Center,
    };

    private readonly RowName manager = new(Lettering.Print with { Color = Dark }) { TextAlign = Align.Center };

    private readonly Image trophy = new() { SpriteName = "trophy_outline", Width = 40, Height = 40 };
    private readonly Label score = new() { Style = Lettering.Page with { Color = Ink.Dark } };

    /// <param name="place">From 1.</param>
    /// <param name="height">Of the highest step.</param>
    public PodiumStep(int place, float height) : base(-26, align: Align.End)
    {
        var (metal, emblem, share) = Steps[place - 1];
        (Width, Grow) = (0, 1);
        picture = new Competitor(emblem);
        if (place == 1) picture.Add(new Image
        {
            SpriteName = "first_place", Place = Place.At(0.5f, 1, CrownSize, CrownSize, y: CrownSize * 0.7f), Order = 1, CatchesPointer = false,
        });
        Children =
        [
            new Row(align: Align.Center) { Order = 1, Children = [picture] },
            new Panel
            {
                Fill = metal, Radius = new Corners(18, 18, 0, 0), Height = height * share,
                Flow = new ColumnFlow { Padding = new Insets(12, 30, 12, 0), Spacing = 4 },
                Children =
                [
                    new Label
                    {
                        Text = $"{place}", Style = Lettering.Hero with { Color = Ink.White.WithAlpha(150), LineHeight = 1 }, TextAlign = Align.Center,
                        InFlow = false, Place = Place.Bottom(90, y: 10),
                    },
                    name, manager,
                    new Row(10, align: Align.Center) { Children = [trophy, score] },
                ],
            },
        ];
    }

    private static SKColor Dark => Ink.Dark.WithAlpha(190);

    /// <summary>Whether the score is a number of trophies, which then stand beside it.</summary>
    public bool CountsTrophies
    {
        set => trophy.Active = value;
    }

    /// <summary>Null: nobody stands there yet.</summary>
    public RankingRow? Row
    {
        set
        {
            foreach (var part in Children.OfType<Element>()) part.Active = value is not null;
            if (value is null) return;
            picture.Show(value);
            (name.Text, manager.Text, score.Text) = (value.Name, value.ManagerName, $"{value.Score:#,0}");
            manager.Active = value.ManagerName.Length > 0;
        }
    }
}
