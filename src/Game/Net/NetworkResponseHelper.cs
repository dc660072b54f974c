using System.Globalization;
using Newtonsoft.Json.Linq;
using Quendrix.Engine;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Net;

/// <summary>Reads single values of a reply into types. It never throws: what can't be read is the type's default and a line in the log.</summary>
public static class NetworkResponseHelper
{
    public static T? GetData<T>(string key, JToken values)
    {
        if (TryGetData<T>(key, values, out var data)) return data;
        Log.Error($"NetworkResponseHelper: fail to GetData() from dataObject using key: {key}");
        return default;
    }

    public static bool TryGetData<T>(string key, JToken values, out T? data)
    {
        data = default;
        if (values is not JObject group || !group.TryGetValue(key, StringComparison.Ordinal, out var token)) return false;
        try
        {
            data = Convert<T>(token);
            return data is not null;
        }
        catch (Exception exception)
        {
            Log.Error($"NetworkResponseHelper: fail to DeserializeObject() type: {typeof(T).Name}. KeyString: {key}. {exception.Message}");
            return false;
        }
    }

    /// <summary>Single values may change their kind, as a number read as text; but enumerations come as numbers, never by name.</summary>
    private static T? Convert<T>(JToken token)
    {
        if (token.Type == JTokenType.Null) throw new FormatException("the value is null");
        if (typeof(T) == typeof(string)) return (T)(object)AsText(token);
        if (typeof(T).IsEnum && token.Type == JTokenType.String) throw new FormatException("a text stands there");
        return (T?)NetworkSerialization.Read(token, typeof(T));
    }

    private static string AsText(JToken token) =>
        token is JValue value ? System.Convert.ToString(value.Value, CultureInfo.InvariantCulture)! : token.ToString();
}
