using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using ProtoBuf;

namespace Quendrix.Model.Wire;

/// <summary>Turns messages into the bytes of one binary WebSocket message and back.</summary>
public static class NetworkSerialization
{
    public static byte[] Serialize(NetworkCommunicationModel data)
    {
        using var stream = new MemoryStream();
        Serializer.Serialize(stream, data);
        return stream.ToArray();
    }

    /// <summary>Throws when the bytes are no whole message.</summary>
    public static NetworkCommunicationModel Deserialize(ReadOnlySpan<byte> serialized) =>
        Serializer.Deserialize<NetworkCommunicationModel>(serialized);

    /// <summary>Null is as good as missing: the member stays as a new record has it.</summary>
    private static readonly JsonSerializerSettings Reading = new() { NullValueHandling = NullValueHandling.Ignore };

    /// <summary>Turns one value of a message into a type. Dates keep their time zone, which a plain conversion would change.</summary>
    public static object? Read(JToken value, Type type) => value.ToObject(type, JsonSerializer.CreateDefault(Reading));
}
