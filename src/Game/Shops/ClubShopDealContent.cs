using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Shops;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Shops;

/// <summary>The special packs on offer, the sponsor's present, and below them what can always be had for tokens.</summary>
public sealed class ClubShopDealContent : Column, IShowsModel, IEachFrame
{
    private const float Spacing = 24;
    private const float DealHeight = 480;

    /// <summary>Of the sponsor's present when there is no other deal.</summary>
    private const float LowestDealHeight = 430;

    private static readonly (IconType Type, string Text)[] Packs =
    [
        (IconType.Token, "buy_token_packs"), (IconType.Money, "buy_cash_packs"), (IconType.Health, "buy_health_packs"), (IconType.Morale, "buy_morale_packs"),
        (IconType.Rest, "buy_rest_packs"),
    ];

    private readonly Element deals = new() { Grow = 1 };
    private readonly Label[] uses = [.. Packs.Select(static pack => new Label
    {
        Text = Localize($"amount_{pack.Type}".ToLowerInvariant()), Style = Lettering.Note, Wraps = true, TextAlign = Align.Center, Grow = 1,
    })];
    private List<SpecialOffer> offers = [];

    public ClubShopDealContent() : base(Spacing, new Insets(28))
    {
        deals.Add(new ClubShopSponsorRewardNode());
        Add(deals);
        Add(new Row(Spacing, vertical: Align.Stretch) { Children = [.. Packs.Zip(uses, static (pack, use) => MakePackButton(pack.Type, pack.Text, use))] });
        LayOutDeals();
    }

    public void ShowModel()
    {
        var found = SpecialOffer.FindAll();
        if (found.SequenceEqual(offers)) return;
        offers = found;
        foreach (var node in deals.Children.OfType<SpecialPackNode>().ToArray()) node.Destroy();
        foreach (var (i, offer) in offers.Index()) deals.Add(new SpecialPackNode(offer)).Index = i;
        LayOutDeals();
    }

    public void EachFrame(float seconds)
    {
        if (offers.Exists(static offer => offer.Pack.IsExpired(DataManager.Instance.ServerTime))) ShowModel();
    }

    protected override void OnShown()
    {
        base.OnShown();
        SpecialPackConfig.Instance.InitSpecialPackConfig();
    }

    /// <summary>Where the present leaves room, the packs tell what they are for.</summary>
    private void LayOutDeals()
    {
        var count = deals.Children.Count;
        foreach (var use in uses) use.Active = count == 1;
        var height = count == 1 ? LowestDealHeight : DealHeight;
        deals.Flow = new RowsFlow { Spacing = Spacing, Rows = [(height, count)], HighRows = [.. Enumerable.Repeat((height, 1), count)] };
    }

    private static Panel MakePackButton(IconType type, string text, Label use) => new()
    {
        Width = 0, Grow = 1, Fill = Surface.Head, Radius = 20, BorderColor = Surface.Line, BorderWidth = 2,
        Flow = new ColumnFlow { Spacing = 12, Padding = new Insets(18), Horizontal = Align.Center },
        Children =
        [
            new PackPicture(type, size: 3), use,
            new TextButton(Localize(text), () => Purse.GetMore(type)) { Name = text, Weight = ButtonWeight.Outlined },
        ],
    };
}
