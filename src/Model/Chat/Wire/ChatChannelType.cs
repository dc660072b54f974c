namespace Quendrix.Model.Chat.Wire;

/// <summary>Whom a message is for.</summary>
public enum ChatChannelType
{
    Direct,
    Global,
    Alliance,
}
