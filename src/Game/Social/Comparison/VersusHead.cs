using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Players.Widgets;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Social;

namespace Quendrix.Game.Social.Comparison;

/// <summary>Who is compared with whom: emblems, names, managers and stars.</summary>
internal sealed class VersusHead : Row
{
    private const float EmblemSize = 132;

    public VersusHead(ClubCompareData home, ClubCompareData away) : base(24, new Insets(72, 0, 0, 0))
    {
        Height = 196;
        Children =
        [
            new EmblemImage { Emblem = home.ActiveEmblem, Width = EmblemSize, Height = EmblemSize },
            Describe(home, Align.Start),
            new Label { Text = "VS", Style = Lettering.Score with { Color = Ink.White } },
            Describe(away, Align.End),
            new EmblemImage { Emblem = away.ActiveEmblem, Width = EmblemSize, Height = EmblemSize },
        ];
    }

    private static Column Describe(ClubCompareData club, Align side)
    {
        var stars = new QualityStarGroup();
        stars.SetQuality(club.CAScore);
        var manager = new Label
        {
            Text = club.Location.Length > 0 ? $"{club.ManagerName}, {club.Location}" : club.ManagerName,
            Style = Lettering.Note with { Color = Ink.White }, SmallestSize = Lettering.Smallest,
        };
        var picture = new ProfilePicture { FacebookId = club.FBID };
        return new Column(4, horizontal: side)
        {
            Width = 0, Grow = 1,
            Children =
            [
                new Label { Text = club.ClubName, Style = Lettering.Page, SmallestSize = Lettering.Smallest },
                new Row(12)
                {
                    Children = club.Nationality is { Length: > 0 } nation
                        ? [picture, new Flag(nation, 32) { HasRim = true }, manager] : [picture, manager],
                },
                new Row(12) { Children = [stars, new Label { Text = $"{club.CAScore:#,0.#}", Style = Lettering.Note with { Color = Ink.White } }] },
            ],
        };
    }
}
