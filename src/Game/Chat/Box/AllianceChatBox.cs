using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Chat;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Chat.Box;

/// <summary>
/// The talk of the manager's alliance, where he can also ask for packs. It stands in the chat panel and wherever else there is
/// room.
/// </summary>
public sealed class AllianceChatBox() : ChatBoxUI(ChatTalks.Instance.Alliance)
{
    private const float GiftDelay = 0.3f;

    protected override IEnumerable<Element> Tools =>
    [
        new Panel
        {
            Fill = Surface.Tab, Radius = 28, Height = 56, Flow = new RowFlow { Spacing = 4, Padding = new Insets(20, 0, 8, 0) },
            Children =
            [
                new Label { Text = Localize("chat_ask"), Style = Lettering.Small },
                new AskButton(InAppItemType.HealthPack), new AskButton(InAppItemType.RestPack), new AskButton(InAppItemType.MoralePack),
            ],
        },
    ];

    protected override void OnShown()
    {
        base.OnShown();
        PackRequests.Instance.Given += ShowGift;
    }

    protected override void OnHidden()
    {
        if (PackRequests.HasInstance) PackRequests.Instance.Given -= ShowGift;
        base.OnHidden();
    }

    /// <summary>The manager sees what others give, once the requests are up to date. His own packs he has seen leaving.</summary>
    private void ShowGift(ChatHubAllianceNotification gift)
    {
        if (gift.SenderClubID == UserManager.Instance.ClubData!.ID) return;
        After(GiftDelay, () => All<PackBubble>(includeHidden: false)
            .FirstOrDefault(bubble => bubble.IsOpenFor(gift.TargetClubID))?.ShowGift(gift.SenderClubName));
    }
}
