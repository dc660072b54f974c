using Newtonsoft.Json;

namespace Quendrix.Server.Data;

/// <summary>A record in use, and its text as the database has it: where the two differ, the record was changed.</summary>
internal sealed class Document(object value, string? stored)
{
    private static readonly JsonSerializerSettings Format = new() { ObjectCreationHandling = ObjectCreationHandling.Replace };

    public object Value => value;

    public static Document Read<T>(string text) => new(JsonConvert.DeserializeObject<T>(text, Format)!, text);

    public bool IsChanged => JsonConvert.SerializeObject(value, Format) != stored;

    /// <summary>The text to store, or null when nothing changed since the last time.</summary>
    public string? TakeChange()
    {
        var text = JsonConvert.SerializeObject(value, Format);
        return text == stored ? null : stored = text;
    }
}
