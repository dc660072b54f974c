using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Motion;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Alliance.Shop;

/// <summary>A pack on sale. Its other side asks how many.</summary>
internal sealed class AllianceProductCard : Panel
{
    private readonly Element front;
    private readonly Element back;
    private readonly Label today = new() { Style = Lettering.Note, TextAlign = Align.Center };
    private readonly Label count = new() { Style = Lettering.Banner with { Color = Ink.Dark }, TextAlign = Align.Center, Width = 70 };
    private readonly Amount total = new(UIManager.IconType.Favour);
    private readonly Amount contents;
    private readonly TextButton openButton;
    private readonly TextButton buyButton;
    private readonly IconButton lessButton;
    private readonly IconButton moreButton;
    private int havePacks;
    private int currentFavour;
    private int packsCount = 1;

    public AllianceProductCard(AllianceShopItemData item)
    {
        Item = item;
        (Width, Grow, Fill, Radius) = (0, 1, Surface.Head, 20);
        Name = item.ItemType.ToString();
        contents = new Amount(UIManager.IconOf(item.ItemType)) { Style = Lettering.Title };
        front = Add(new Column(14, new Insets(24), Align.Center, Align.Center)
        {
            Place = Place.Fill,
            Children =
            [
                new Image { SpriteName = UIManager.IconOf(item.ItemType).SpriteName(), Width = 190, Height = 190 },
                new Label { Text = $"× {item.ItemAmount}", Style = Lettering.Banner with { Color = Ink.Dark } }, today,
                openButton = new TextButton(Localize("al_buy"), Turn)
                {
                    Weight = ButtonWeight.Gold, Cost = new Amount(UIManager.IconType.Favour, item.PriceInFavour),
                },
            ],
        });
        back = Add(new Column(18, new Insets(24), Align.Center, Align.Center)
        {
            Place = Place.Fill, Active = false,
            Children =
            [
                new Label { Text = Localize("al_how_many"), Style = Lettering.Strong, TextAlign = Align.Center, Wraps = true }, contents,
                new Row(12)
                {
                    Children =
                    [
                        lessButton = new IconButton("minus", () => Choose(packsCount - 1)) { Weight = ButtonWeight.Outlined }, count,
                        moreButton = new IconButton("plus", () => Choose(packsCount + 1)) { Weight = ButtonWeight.Outlined },
                    ],
                },
                buyButton = new TextButton(Localize("confirm"), () => Buy!(this, packsCount)) { Weight = ButtonWeight.Gold, Cost = total },
                new TextButton(Localize("cancel"), CheckFlipBack) { Weight = ButtonWeight.Outlined },
            ],
        });
    }

    public AllianceShopItemData Item { get; }

    /// <summary>Told how many packs.</summary>
    public required Action<AllianceProductCard, int> Buy { get; init; }

    public required Action<AllianceProductCard> Turned { get; init; }

    private int MostPacks => Math.Min(Item.DailyLimit - havePacks, currentFavour / Math.Max(Item.PriceInFavour, 1));

    public void UpdateItem(int bought, int favour)
    {
        (havePacks, currentFavour) = (bought, favour);
        today.Text = Localize("al_bought_today", bought, Item.DailyLimit);
        openButton.Interactable = MostPacks > 0;
        Choose(packsCount);
    }

    public void CheckFlipBack()
    {
        if (back.Active) CardFlip.Flip(this, front, back);
    }

    private void Turn()
    {
        Turned(this);
        Choose(1);
        CardFlip.Flip(this, front, back);
    }

    private void Choose(int packs)
    {
        packsCount = Math.Clamp(packs, 1, Math.Max(MostPacks, 1));
        (count.Text, total.Text, contents.Text) = ($"{packsCount}", $"{packsCount * Item.PriceInFavour}", $"{packsCount * Item.ItemAmount}");
        (lessButton.Interactable, moreButton.Interactable, buyButton.Interactable) = (packsCount > 1, packsCount < MostPacks, MostPacks > 0);
    }
}
