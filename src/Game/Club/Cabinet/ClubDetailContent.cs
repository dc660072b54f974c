using System.Globalization;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club.Items;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Nations;

namespace Quendrix.Game.Club.Cabinet;

/// <summary>What the club is called and where it is at home.</summary>
internal sealed class ClubDetailContent : Element, IShowsModel
{
    private readonly Label name = new() { Style = Lettering.Banner with { Color = Ink.White }, SmallestSize = 24, TextAlign = Align.Center };
    private readonly Column names = new(40) { Width = 0, Grow = 1 };
    private readonly Column numbers = new(40) { Width = 0, Grow = 1 };

    public ClubDetailContent() => Add(new Card
    {
        Place = Place.Inside(BaseContentCanvas.Room),
        Body =
        [
            new Element
            {
                Grow = 1,
                Flow = new RowsFlow { Rows = [(800, 2)], HighRows = [(900, 1), (600, 1)] },
                Children =
                [
                    new Column(padding: new Insets(28)) { Width = 420, Grow = 0.3f, Children = [MakeShowcase()] },
                    new Row(24, new Insets(32, 52), vertical: Align.Start) { Width = 0, Grow = 1, Children = [names, numbers] },
                ],
            },
        ],
        Foot = [new Gap(), new TextButton(Localize("change_club_details"), static () => UIManager.inst!.Show(new ClubDetailPopup())) { Icon = "edit" }],
    });

    public void ShowModel()
    {
        var club = UserManager.Instance.ClubData!;
        name.Text = club.Name;
        names.DestroyChildren();
        names.Add(Fact("manager", club.ManagerName));
        names.Add(Fact("fanclub_name", club.FanClub));
        names.Add(Fact("club_city", club.City));
        names.Add(Fact("country", NationUtil.FormatName(NationNames.Find(club.Country)), new Flag(club.Country, 44)));
        numbers.DestroyChildren();
        numbers.Add(Fact("club_stadium", club.StadiumName));
        numbers.Add(Fact("seats", club.StadiumCapacity.ToString("N0", CultureInfo.InvariantCulture)));
        numbers.Add(Fact("club_level", $"{club.ClubLevel}"));
        numbers.Add(Fact("founded", TimeFormat.GetDate(TimeFormat.ToLocal(club.FoundedDate))));
    }

    private Showcase MakeShowcase() => new()
    {
        Grow = 1,
        Children =
        [
            new Column(20, new Insets(24), align: Align.Center, horizontal: Align.Center)
            {
                Place = Place.Fill,
                Children = [new EmblemImage { IsOwn = true, Width = 260, Height = 260 }, name, new JerseyImage { IsOwn = true, Width = 220, Height = 220 }],
            },
        ],
    };

    private static Column Fact(string key, string value, params Element[] before) => new(2)
    {
        Children =
        [
            new Label { Text = Localize(key), Style = Lettering.Note },
            new Row(16)
            {
                Children =
                [
                    .. before,
                    new Label
                    {
                        Text = value, Style = Lettering.Title with { LineHeight = 1 }, Wraps = true, MaxLines = 2, SmallestSize = Lettering.Smallest,
                        Width = 0, Grow = 1,
                    },
                ],
            },
        ],
    };
}
