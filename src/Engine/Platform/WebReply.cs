namespace Quendrix.Engine.Platform;

/// <summary>What came back: a body, or the reason why there is none.</summary>
public sealed record WebReply(bool IsSuccess, byte[] Body, string Error = "")
{
    public string Text => System.Text.Encoding.UTF8.GetString(Body);
}
