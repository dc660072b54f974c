using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using ProtoBuf;

namespace Quendrix.Model.Wire;

/// <summary>One message between game and server, either way: what is asked or answered, and its named values.</summary>
[ProtoContract]
public sealed class NetworkCommunicationModel(string actionName)
{
    public NetworkCommunicationModel() : this("Unknown")
    {
    }

    /// <summary>In the order in which they were added.</summary>
    public JObject Values { get; set; } = [];

    [ProtoMember(1, IsRequired = true)]
    public string ActionName { get; set; } = actionName;

    [ProtoMember(2)]
    private string ValuesText
    {
        get => Write(Values);
        set => Values = Parse(value);
    }

    /// <summary>Throws when the key is there already.</summary>
    public void AddValueData(string key, object? data) =>
        Values.Add(key, data == null ? JValue.CreateNull() : JToken.FromObject(data));

    /// <summary>Adds each member of a record under its own name.</summary>
    public void AddValues(object record)
    {
        foreach (var (name, value) in JObject.FromObject(record)) Values.Add(name, value);
    }

    private static string Write(JObject values)
    {
        using var text = new StringWriter { NewLine = "\n" };
        using var writer = new JsonTextWriter(text) { Formatting = Formatting.Indented };
        values.WriteTo(writer);
        return text.ToString();
    }

    private static JObject Parse(string text)
    {
        // Money has more digits than a double keeps, and a text that looks like a date is still a text.
        using var reader = new JsonTextReader(new StringReader(text))
        {
            FloatParseHandling = FloatParseHandling.Decimal,
            DateParseHandling = DateParseHandling.None,
        };
        var values = JObject.Load(reader);
        if (reader.Read()) throw new JsonReaderException("There is more than one JSON object.");
        return values;
    }
}
