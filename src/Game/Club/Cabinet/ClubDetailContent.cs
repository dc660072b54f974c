using System.Globalization;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club.Items;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Nations;

namespace Quendrix.Game.Club.Cabinet;

/// <summary>What the club is called and where it is at home.</summary>
internal sealed class ClubDetailContent : Element, IShowsModel
{
    private readonly Label name = new() { Style = Lettering.Banner with { Color = Ink.White }, SmallestSize = 24, TextAlign = Align.Center };
    private readonly Element facts = new() { Width = 0, Grow = 1, Flow = new GridFlow { Cell = new(430, 112), Columns = 2, Spacing = 24, Padding = new Insets(32, 52) } };

    public ClubDetailContent() => Add(new Card
    {
        Place = Place.Inside(BaseContentCanvas.Room),
        Body =
        [
            new Row(vertical: Align.Stretch)
            {
                Grow = 1,
                Children =
                [
                    new Column(padding: new Insets(28)) { Width = 420, Grow = 0.3f, Children = [MakeShowcase()] },
                    facts,
                ],
            },
        ],
        Foot = [new Gap(), new TextButton(Localize("change_club_details"), static () => UIManager.inst!.Show(new ClubDetailPopup())) { Icon = "edit" }],
    });

    public void ShowModel()
    {
        var club = UserManager.Instance.ClubData!;
        name.Text = club.Name;
        facts.DestroyChildren();
        AddFact("manager", club.ManagerName);
        AddFact("fanclub_name", club.FanClub);
        AddFact("club_city", club.City);
        AddFact("country", NationUtil.FormatName(NationUtil.FindNation(club.Country)), new Flag(club.Country, 44));
        AddFact("club_stadium", club.StadiumName);
        AddFact("seats", club.StadiumCapacity.ToString("N0", CultureInfo.InvariantCulture));
        AddFact("club_level", $"{club.ClubLevel}");
        AddFact("founded", club.FoundedDate.ToString("dd/MM/yyyy", CultureInfo.InvariantCulture));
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

    private void AddFact(string key, string value, params Element[] before) => facts.Add(new Column(2)
    {
        Children =
        [
            new Label { Text = Localize(key), Style = Lettering.Note },
            new Row(16) { Children = [.. before, new Label { Text = value, Style = Lettering.Title, SmallestSize = Lettering.Smallest, Width = 0, Grow = 1 }] },
        ],
    });
}
