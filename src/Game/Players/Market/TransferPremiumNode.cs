using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Players.Widgets;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players.Market;

/// <summary>A premium player in the club's own shirt. A press shows his card, and the button signs him.</summary>
internal sealed class TransferPremiumNode : Button
{
    public TransferPremiumNode(TransferOffer offer)
    {
        var player = offer.Player;
        var (role, speciality, stars) = (new UINodeRole(44), new UINodeSpec(44), new QualityStarGroup(34));
        var view = PlayerViewData.Make(player, clubName: "", DataManager.Instance.Quality, DataManager.Instance.ServerTime);
        role.Set(player);
        speciality.Set(player);
        stars.SetQuality(player.CA);
        Look = new PanelLook { Fill = Surface.Head, Radius = 20 };
        Flow = new ColumnFlow { Spacing = 14, Padding = new Insets(24) };
        Clicked.Add(() => PlayerViewPopup.Open(offer, static () => { }));
        Children =
        [
            Centred(new JerseyImage { Width = 210, Height = 210, IsOwn = true, Number = player.ShirtNumber }),
            new Label
            {
                Text = PlayerUtils.GetFullName(player), Style = Lettering.Heading, SmallestSize = Lettering.Smallest, TextAlign = Align.Center,
            },
            Centred(new Flag(player.Nationality), new Label { Text = Localize("age_years", player.Age), Style = Lettering.Body }),
            Centred(stars), Centred(role, speciality),
            new Column(10, align: Align.Center)
            {
                Grow = 1,
                Children =
                [
                    SkillLine("batting", view.BattingCAScore), SkillLine("bowling", view.BowlingCAScore), SkillLine("fielding", view.FieldingCAScore),
                ],
            },
            new TextButton(Localize("sign"), () => Signing.Ask(offer, static () => { }))
            {
                Cost = new Amount(UIManager.IconType.Token, Signing.GetPrice(offer).Tokens),
            },
        ];
    }

    private static Row Centred(params Element[] parts) => new(14, align: Align.Center) { Children = parts };

    private static Row SkillLine(string name, float percent) => new(12)
    {
        Children =
        [
            new Label { Text = Localize(name), Style = Lettering.Note, SmallestSize = Lettering.Smallest, Width = 92 },
            new Meter(14) { Grow = 1, Value = percent / 100 }, new Label { Text = $"{percent:0}", Style = Lettering.Small, Width = 36, TextAlign = Align.End },
        ],
    };
}
