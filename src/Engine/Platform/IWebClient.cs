namespace Quendrix.Engine.Platform;

/// <summary>Small web requests. Answers arrive on a later frame, on the game's thread.</summary>
public interface IWebClient
{
    void Get(Uri address, TimeSpan limit, Action<WebReply> answer);

    void Post(Uri address, IReadOnlyDictionary<string, string> form, TimeSpan limit, Action<WebReply> answer);
}
