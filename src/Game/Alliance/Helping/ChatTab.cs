using Quendrix.Engine.Layout;
using Quendrix.Game.Chat.Box;

namespace Quendrix.Game.Alliance.Helping;

/// <summary>The members' talk beside what it is about.</summary>
internal sealed class ChatTab : IAllianceTab
{
    public string Name => "al_chat";

    public int Order => 4;

    public Element Create() => new AllianceChatBox();
}
