using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Chat;
using Quendrix.Model.Rewards;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Chat.Box;

/// <summary>A member lacks packs. A manager who has some can give one here.</summary>
internal sealed class PackBubble : Panel
{
    public const float FullHeight = 136;

    private readonly Guid club;
    private readonly InAppItemType pack;
    private readonly bool isOpen;
    private readonly Image icon;

    public PackBubble(ChatHubAllianceItemRequest message, Corners corners)
    {
        (club, pack) = (message.SenderClubID, ItemPacks.InChat[message.RequestedItem]);
        var (request, total) = (PackRequests.Instance.Find(club, pack, message.Date), PackRequests.Total);
        var have = total - (request?.Amount ?? 0);
        isOpen = request is not null;
        (Width, Height, Radius, Fill) = (470, FullHeight, corners, Surface.Head);
        (BorderWidth, BorderColor) = (3, Ink.Gold);
        Flow = new ColumnFlow { Padding = new Insets(18, 10), Spacing = 6, Vertical = Align.Center };
        var title = Add(new Row(10)
        {
            Children =
            [
                icon = new Image { Width = 32, Height = 32, SpriteName = IconOf(pack).SpriteName() },
                new Label { Text = Localize($"chat_needs_{pack}"), Style = Lettering.Strong with { Size = 24 }, SmallestSize = Lettering.Smallest },
            ],
        });
        Add(new Row(14) { Height = 62, Children = request is null ? [Note("is_expired")] : [new PackPips(have, total)] });
        if (request is null || have >= total || club == UserManager.Instance.ClubData!.ID) return;
        ((Row)Children[^1]).Add(GiveButton());
        title.Add(new Gap());
        title.Add(Note("chat_you_get"));
        title.Add(new Amount(IconType.Favour, DataManager.Instance.AllianceConfigHelper.GetDefaultFavourEarnByItemGiven()) { Style = Lettering.Note });
    }

    public bool IsOpenFor(Guid member) => isOpen && member == club;

    /// <summary>Somebody has given a pack.</summary>
    public void ShowGift(string giver) =>
        inst!.FloatPop.SpawnFromObject(icon, IconOf(pack), giver, $"+{DataManager.Instance.AllianceConfigHelper.GetDefaultItemGivenPerTime()}");

    private static Label Note(string key) => new() { Text = Localize(key), Style = Lettering.Note };

    private TextButton GiveButton()
    {
        var button = new TextButton(Localize("give"))
        {
            Height = 56, Cost = new Amount(IconOf(pack), DataManager.Instance.AllianceConfigHelper.GetDefaultItemGivenPerTime()),
            Interactable = PackRequests.HasPack(pack),
        };
        button.Clicked.Add(() => Give(button));
        return button;
    }

    private void Give(TextButton button)
    {
        button.Interactable = false;
        PackRequests.Instance.Give(club, pack).Then(_ => ShowThanks(button)).Always(() => button.Interactable = PackRequests.HasPack(pack));
    }

    /// <summary>The pack leaves, and favour comes for it.</summary>
    private void ShowThanks(TextButton button)
    {
        if (!IsShown) return;
        inst!.FloatPop.SpawnFromObject(icon, IconOf(pack));
        if (Stage!.The<AllianceHead>() is { IsShown: true } head) inst.FloatPop.SpawnObject(button, head.Favour, IconType.Favour);
    }
}
