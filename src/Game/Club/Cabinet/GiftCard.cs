using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club.Items;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Club;

namespace Quendrix.Game.Club.Cabinet;

/// <summary>The gift that waits; else the one that the club's fame brings next.</summary>
internal sealed class GiftCard : Card, IShowsModel
{
    private readonly Image picture = new() { Width = 176, Height = 176 };
    private readonly Label title = new() { Style = Lettering.Heading, Wraps = true, MaxLines = 2, SmallestSize = Lettering.Smallest };
    private readonly Label text = new() { Style = Lettering.Note, Wraps = true, MaxLines = 2 };
    private readonly Meter meter = new(16);
    private readonly TextButton button = new();
    private Action press = static () => { };

    public GiftCard()
    {
        Title = Localize(ClubPage.Inventory);
        Accent = ColorPalette.MatchType.cup;
        button.Clicked.Add(() => press());
        Padding = new Insets(28, 10);
        Body =
        [
            new Row(24)
            {
                Grow = 1,
                Children =
                [
                    picture,
                    new Column(8, align: Align.Center) { Width = 0, Grow = 1, Children = [title, text, meter, new Row { Children = [button] }] },
                ],
            },
        ];
    }

    public void ShowModel()
    {
        Note = Localize("inventory_count", Count(Collection.Jerseys), Count(Collection.Emblems));
        if (GiftBox.HasSome) ShowGift(GiftBox.All.First());
        else ShowNext();
    }

    private static int Count(Collection collection) => collection.Owned.Sum(static item => item.Owned);

    private void ShowGift((Guid Gift, ClubItemData Item) gift)
    {
        var (name, fame) = (gift.Item.Name, gift.Item.FameToUnlock);
        Show(gift.Item, Localize("gift_waits"), fame > 0 ? Localize("gift_for_fame", name, GiftBox.Format(fame)) : name);
        meter.Active = false;
        (button.Text, button.Weight) = (Localize("open_gift"), ButtonWeight.Gold);
        press = () => GiftBox.Open(gift.Gift, gift.Item);
    }

    private void ShowNext()
    {
        var (next, reached) = (GiftBox.Next.FirstOrDefault(), GiftBox.Fame);
        meter.Active = next is not null;
        if (next is null) Show(null, Localize("no_gift_waits"), "");
        else
        {
            Show(next, Localize("next_gift"), Localize("next_gift_for_fame", next.Name, GiftBox.Format(reached), GiftBox.Format(next.FameToUnlock)));
            meter.Value = (float)reached / next.FameToUnlock;
        }
        (button.Text, button.Weight) = (Localize("see_inventory"), ButtonWeight.Outlined);
        press = static () => IPageMenu.Current!.OpenPage(Page.Club, ClubPage.Inventory);
    }

    private void Show(ClubItemData? item, string titleText, string note)
    {
        picture.Sprite = item is null ? null : Collection.Of(item).GetImage(item);
        if (item is null) picture.SpriteName = "gift";
        (title.Text, text.Text, text.Active) = (titleText, note, note.Length > 0);
    }
}
