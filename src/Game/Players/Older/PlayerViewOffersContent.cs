using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players.Older;

/// <summary>Who would like to have a player, and what he costs them. Nobody is asked, and he stays whatever is pressed here.</summary>
internal sealed class PlayerViewOffersContent : Column
{
    private const int MostCompetitors = 3;

    private readonly PlayerData player;
    private readonly IReadOnlyList<ClubInfoData> competitors;
    private readonly Column competitorButtons = new(14);
    private readonly Element noOfferGroup;
    private readonly Element auctionGroup;
    private readonly Element provideOfferGroup;
    private readonly Element acceptOfferGroup;

    /// <param name="competitors">Clubs that may make an offer.</param>
    public PlayerViewOffersContent(PlayerData player, IEnumerable<ClubInfoData> competitors) : base(24, new Insets(36, 28))
    {
        this.player = player;
        this.competitors = [.. competitors.Take(MostCompetitors)];
        noOfferGroup = new EmptyNote(Localize("no_offers"));
        auctionGroup = Group(competitorButtons, ("reject_offers", ShowNoOffer), ("selling_price", () => Show(provideOfferGroup!)));
        provideOfferGroup = Group(Price("asking_price", player.MarketValue), ("cancel", () => Show(auctionGroup)), ("confirm", () => Show(acceptOfferGroup!)));
        acceptOfferGroup = Group(Price("sell_for", player.MarketValue), ("cancel", ShowNoOffer), ("confirm", ShowNoOffer));
        Children =
        [
            new Row
            {
                Children =
                [
                    new Segments(Enumerable.Range(0, this.competitors.Count + 1)
                        .Select(static count => Localize("offer_count", count))) { Changed = { SetShowCompetitor } },
                ],
            },
            noOfferGroup, auctionGroup, provideOfferGroup, acceptOfferGroup,
        ];
        ShowNoOffer();
    }

    private void SetShowCompetitor(int count)
    {
        competitorButtons.DestroyChildren();
        foreach (var club in competitors.Take(count))
        {
            var badge = new ClubBadge();
            badge.Show(club);
            competitorButtons.Add(new Row(20) { Children = [badge, new Amount(UIManager.IconType.Money, player.MarketValue)] });
        }
        Show(count == 0 ? noOfferGroup : auctionGroup);
    }

    private void ShowNoOffer() => Show(noOfferGroup);

    private void Show(Element shown)
    {
        foreach (var group in new[] { noOfferGroup, auctionGroup, provideOfferGroup, acceptOfferGroup }) group.Active = group == shown;
    }

    private static Row Price(string name, decimal price) => new(20)
    {
        Children = [new Label { Text = Localize(name), Style = Lettering.Body, Width = 0, Grow = 1 }, new Amount(UIManager.IconType.Money, price)],
    };

    private static Column Group(Element content, (string Name, Action Press) no, (string Name, Action Press) yes) => new(28)
    {
        Grow = 1,
        Children =
        [
            content,
            new Row(20)
            {
                Children =
                [
                    new Gap(), new TextButton(Localize(no.Name), no.Press) { Weight = ButtonWeight.Outlined },
                    new TextButton(Localize(yes.Name), yes.Press),
                ],
            },
        ],
    };
}
