using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Players.Widgets;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Fixtures.Preview;

/// <summary>One of the two clubs: who leads it, how good it is, and how its last matches went.</summary>
internal sealed class PreviewSide : Column
{
    public PreviewSide(MatchPreviewClubData club) : base(10, default, Align.Start, Align.Center)
    {
        Width = 300;
        var stars = new QualityStarGroup();
        stars.SetQuality(club.ClubCA);
        var manager = new Label
        {
            Text = Localize("manager_of", club.ManagerName), Style = Lettering.Note with { LineHeight = 0.9f }, SmallestSize = Lettering.Smallest,
            Wraps = true, MaxLines = 2,
        };
        var picture = new ProfilePicture { FacebookId = club.ManagerFacebookID };
        Children =
        [
            new ClubEmblem(170, club.ClubID, club.EmblemData),
            new Label
            {
                Text = club.ClubName, Style = Lettering.Heading, SmallestSize = Lettering.Smallest, Wraps = true, MaxLines = 2,
                TextAlign = Align.Center,
            },
            new Label
            {
                Text = club.AllianceName is { } alliance ? Localize("plays_for", alliance) : "", Style = Lettering.Note, SmallestSize = Lettering.Smallest,
                Wraps = true, MaxLines = 2, TextAlign = Align.Center, Active = club.AllianceName is not null,
            },
            new Row(10) { Children = club.Nationality is { Length: > 0 } nation ? [picture, new Flag(nation, 32), manager] : [picture, manager] },
            stars,
            new Label { Text = DataManager.Instance.Quality.GetQualityPercent(club.ClubCA).FormatPercent1Point(), Style = Lettering.Strong },
            new FormBadges { Matches = club.MatchHistories },
        ];
    }
}
