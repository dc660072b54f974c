using Newtonsoft.Json.Linq;

namespace Quendrix.Game.Net;

/// <summary>What the server answered: whether it did as asked, and its values by key.</summary>
public sealed record Reply(bool IsSuccess, JObject Values)
{
    /// <summary>Why it didn't: the key of a text, or plain words.</summary>
    public string Error => Values["Error"] is JValue error ? $"{error}" : "";

    public static Reply Failed(string error) => new(false, new JObject { ["Error"] = error });
}
