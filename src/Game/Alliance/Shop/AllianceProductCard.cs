using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Motion;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Alliance.Shop;

/// <summary>A pack on sale, what it is for and how many the club has. Its other side asks how many.</summary>
internal sealed class AllianceProductCard : Panel
{
    /// <summary>It stays open for whoever wants more.</summary>
    private readonly AnswerOnce once = new();
    private readonly Element front;
    private readonly Element back;
    private readonly Row pips = new(5);
    private readonly Label today = new() { Style = Lettering.Small, SmallestSize = Lettering.Smallest, Width = 0, Grow = 1 };
    private readonly Label count = new() { Style = Lettering.Score, TextAlign = Align.Center, Width = 90 };
    private readonly Amount owned;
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
        var (icon, name) = (UIManager.IconOf(item.ItemType), $"al_pack_{UIManager.IconOf(item.ItemType)}".ToLowerInvariant());
        (Width, Grow, Fill, Radius, ClipsChildren) = (0, 1, Surface.Head, 20, true);
        Name = item.ItemType.ToString();
        contents = new Amount(icon) { Style = Lettering.Title };
        owned = new Amount(icon) { Style = Lettering.Strong with { Size = 22 } };
        openButton = new TextButton("", Turn) { Cost = new Amount(UIManager.IconType.Favour, item.PriceInFavour) };
        front = Add(new Row(vertical: Align.Stretch)
        {
            Place = Place.Fill,
            Children =
            [
                new Panel
                {
                    Width = 0, Grow = 0.36f, Fill = Surface.Good, Flow = new ColumnFlow { Spacing = 10, Vertical = Align.Center, Horizontal = Align.Center },
                    Children =
                    [
                        new Image { SpriteName = icon.SpriteName(), Width = 120, Height = 120 },
                        new Label { Text = $"× {item.ItemAmount}", Style = Lettering.Banner with { Color = Ink.Green } },
                    ],
                },
                new Column(6, new Insets(22, 20))
                {
                    Width = 0, Grow = 0.64f,
                    Children =
                    [
                        new Label { Text = Localize(name), Style = Lettering.Heading, SmallestSize = Lettering.Smallest },
                        new Label { Text = Localize($"{name}_info"), Style = Lettering.Note, Wraps = true, MaxLines = 2 },
                        new Row(8) { Children = [new Label { Text = Localize("al_club_has"), Style = Lettering.Note }, owned] },
                        new Gap(), new Row(10) { Children = [pips, today] }, openButton,
                    ],
                },
            ],
        });
        back = Add(new Panel
        {
            Place = Place.Fill, Active = false, Fill = Surface.Selected, Radius = 20, BorderColor = Surface.Green, BorderWidth = 4,
            Flow = new ColumnFlow { Spacing = 8, Padding = new Insets(24, 20) },
            Children =
            [
                new Label { Text = Localize("al_how_many"), Style = Lettering.Heading, TextAlign = Align.Center, SmallestSize = Lettering.Smallest },
                new Row(align: Align.Center) { Children = [contents] }, new Gap(),
                new Row(24, align: Align.Center)
                {
                    Children =
                    [
                        lessButton = new IconButton("minus", () => Choose(packsCount - 1)) { Weight = ButtonWeight.Outlined }, count,
                        moreButton = new IconButton("plus", () => Choose(packsCount + 1)) { Weight = ButtonWeight.Outlined },
                    ],
                },
                new Gap(),
                new Row(16)
                {
                    Children =
                    [
                        new TextButton(Localize("cancel"), CheckFlipBack) { Weight = ButtonWeight.Outlined, Width = 0, Grow = 1 },
                        buyButton = new TextButton(Localize("confirm"), () => once.Do(() => Buy!(this, packsCount)))
                        {
                            Cost = total, Width = 0, Grow = 1.3f,
                        },
                    ],
                },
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
        pips.DestroyChildren();
        for (var i = 0; i < Item.DailyLimit; i++)
            pips.Add(new Panel { Width = 20, Height = 12, Radius = 6, Fill = i < bought ? Surface.Green : Surface.Track });
        today.Text = Localize("al_bought_today", bought, Item.DailyLimit);
        owned.Number = Purse.Count(UIManager.IconOf(Item.ItemType));
        var missing = Item.PriceInFavour - favour;
        (openButton.Interactable, openButton.Cost!.Active) = (MostPacks > 0, bought < Item.DailyLimit);
        openButton.Text = bought >= Item.DailyLimit ? Localize("al_sold_out") : missing > 0 ? Localize("al_more_needed", missing) : Localize("al_buy");
        openButton.Cost.Text = missing > 0 ? "" : $"{Item.PriceInFavour}";
        Choose(packsCount);
        // Nothing is left to choose.
        if (MostPacks < 1) CheckFlipBack();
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
