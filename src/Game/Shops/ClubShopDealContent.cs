using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Shops;

/// <summary>What the shop has for tokens.</summary>
public sealed class ClubShopDealContent : Column
{
    private static readonly (IconType Type, string Text)[] Packs =
    [
        (IconType.Token, "buy_token_packs"), (IconType.Money, "buy_cash_packs"), (IconType.Health, "buy_health_packs"), (IconType.Morale, "buy_morale_packs"),
        (IconType.Rest, "buy_rest_packs"),
    ];

    public ClubShopDealContent() : base(28, new Insets(28)) =>
        Add(new Row(24, vertical: Align.Stretch) { Children = [.. Packs.Select(static pack => MakePackButton(pack.Type, pack.Text))] });

    private static Panel MakePackButton(IconType type, string text) => new()
    {
        Width = 0, Grow = 1, Fill = Surface.Head, Radius = 20, Shadow = Surface.CardShadow,
        Flow = new ColumnFlow { Spacing = 12, Padding = new Insets(18), Horizontal = Align.Center },
        Children =
        [
            new Image { Width = 84, Height = 84, SpriteName = type.SpriteName() },
            new TextButton(Localize(text), () => Purse.GetMore(type)) { Weight = ButtonWeight.Outlined },
        ],
    };
}
