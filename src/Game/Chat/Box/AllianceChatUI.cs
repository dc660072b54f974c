using Quendrix.Engine.Layout;

namespace Quendrix.Game.Chat.Box;

/// <summary>The alliance in the chat panel: its talk, and above it what the manager has earned there.</summary>
internal sealed class AllianceChatUI : Column
{
    public AllianceChatUI() => Children = [new AllianceHead(), new AllianceChatBox()];
}
