using System.Collections.Concurrent;
using System.Diagnostics.CodeAnalysis;
using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Net;

/// <summary>Reads a reply into its record. Members that can't be null are keys that the reply needs.</summary>
internal static class NetworkResponseHelper
{
    private static readonly ConcurrentDictionary<Type, string[]> Needed = new();

    /// <param name="problem">Why it can't be read.</param>
    public static bool TryRead<T>(JObject values, [NotNullWhen(true)] out T? reply, out string problem) where T : class
    {
        (reply, problem) = (values as T, "");
        if (reply is not null) return true;
        var missing = Needed.GetOrAdd(typeof(T), FindNeeded).FirstOrDefault(key => values[key] is null or { Type: JTokenType.Null });
        if (missing is not null)
        {
            problem = $"the reply has no {missing}.";
            return false;
        }
        try
        {
            reply = (T)NetworkSerialization.Read(values, typeof(T))!;
            return true;
        }
        catch (Exception exception)
        {
            problem = $"the reply can't be read. {exception.Message}";
            return false;
        }
    }

    private static string[] FindNeeded(Type type) =>
    [
        .. type.GetProperties().Where(static member => member.CanWrite && !member.IsDefined(typeof(JsonIgnoreAttribute)) && !CanBeNull(member))
            .Select(static member => member.GetCustomAttribute<JsonPropertyAttribute>()?.PropertyName ?? member.Name),
    ];

    private static bool CanBeNull(PropertyInfo member) =>
        Nullable.GetUnderlyingType(member.PropertyType) is not null ||
        new NullabilityInfoContext().Create(member).WriteState == NullabilityState.Nullable;
}
