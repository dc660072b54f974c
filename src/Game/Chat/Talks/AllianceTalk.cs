using Quendrix.Game.Chat.Hub;
using Quendrix.Game.Core;

namespace Quendrix.Game.Chat.Talks;

/// <summary>The talk of the manager's alliance.</summary>
public sealed class AllianceTalk() : ChatTalk("alliance")
{
    public override string? Obstacle => !UserManager.Instance.ClubData!.JoinedAlliance ? Localize("chat_no_alliance")
        : Hub.AllianceChatStatus == ChatHubManager.ConnectionStatus.Connected ? null : Localize("chat_currently_unavailable");

    public override string Invitation => Localize("chat_write_alliance");

    protected override DateTime Beginning => UserManager.Instance.ClubData!.MemberSince;

    /// <summary>What was begun for one alliance isn't said in the next.</summary>
    protected override string DraftKey => $"{base.DraftKey}_{UserManager.Instance.ClubData!.AllianceID}";

    protected override void Send(string text) => Hub.SendAllianceTextMessage(text);
}
