/*
 * Lays out a gift with its picture on the left and its tag, name and giver on the right. Looks and
 * names come from the item's Collection, so emblems and jerseys need no cases of their own. The
 * popup doesn't open the gift itself: Accept closes it and leaves the rest to the caller's action.
 */
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club.Items;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Club;

namespace Quendrix.Game.Club.Older;

/// <summary>Shows a gift before it is opened, and which club gives it.</summary>
public sealed class InventoryClaimGiftPopup : BasePopup
{
    /// <param name="accepted">Runs when the manager takes it.</param>
    public InventoryClaimGiftPopup(ClubItemData item, ClubInfoData giver, Action accepted)
    {
        var collection = Collection.Of(item);
        var badge = new ClubBadge(72);
        badge.Show(giver, Localize("gives_this"));
        Frame = new PopupFrame(Localize("gift_waits"), width: 900)
        {
            Body =
            [
                new Row(32)
                {
                    // The column starts at width 0 and grows, so it gets what the picture's 260
                    // and the gap of 32 leave, and a long name shrinks instead of pushing the row
                    // wider.
                    Children =
                    [
                        new Image { Width = 260, Height = 260, Sprite = collection.GetImage(item) },
                        new Column(16)
                        {
                            Width = 0, Grow = 1, Children =
                            [
                                new Row { Children = [new ItemTag(collection.GetClass(item))] },
                                new Label { Text = collection.NameOf(item), Style = Lettering.Title, SmallestSize = Lettering.Smallest },
                                new Row { Children = [badge] },
                            ],
                        },
                    ],
                },
            ],
            Foot = [new Gap(), new TextButton(Localize("accept"), Accept)],
        };

        void Accept()
        {
            // Dismissed first, so that whatever accepted shows comes after this popup.
            Dismiss();
            accepted();
        }
    }
}
