using Newtonsoft.Json;
using Quendrix.Server.Actions;

namespace Quendrix.Server.Data;

/// <summary>A record in use, and its text as the database has it: where the two differ, the record was changed.</summary>
internal sealed class Document(object value, string? stored)
{
    private static readonly JsonSerializerSettings Format = new() { ObjectCreationHandling = ObjectCreationHandling.Replace };

    public object Value => value;

    public static Document Read<T>(string text) where T : class
    {
        var record = JsonConvert.DeserializeObject<T>(text, Format)!;
        var isRenewed = Implementations<IRenews<T>>.All.Count(renewal => renewal.Renew(record)) > 0;
        // That alone needn't be stored: the next one to read it gets it too.
        return new Document(record, isRenewed ? JsonConvert.SerializeObject(record, Format) : text);
    }

    /// <summary>A wrong letter can leave good JSON that its class can't take. Records that no class wants any more harm nobody.</summary>
    public static bool CanRead(string kind, string text)
    {
        if (Kinds.Find(kind) is not { } type) return true;
        try
        {
            return JsonConvert.DeserializeObject(text, type, Format) != null;
        }
        catch (Exception exception) when (exception is JsonException or FormatException or ArgumentException or OverflowException or InvalidCastException)
        {
            return false;
        }
    }

    public bool IsChanged => JsonConvert.SerializeObject(value, Format) != stored;

    /// <summary>The text to store, or null when nothing changed since the last time.</summary>
    public string? TakeChange()
    {
        var text = JsonConvert.SerializeObject(value, Format);
        return text == stored ? null : stored = text;
    }
}
