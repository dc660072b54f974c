using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.Serialization;

namespace Quendrix.Game.Core.Saves;

/// <summary>
/// What save files hold of a type. Records are classes or structs of the game; their fields can be numbers, texts, dates, ids,
/// enumerations, other records, and arrays, lists and dictionaries of these.
/// </summary>
internal static class RecordShape
{
    private const BindingFlags Declared =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<Type, (string Name, FieldInfo Info)[]> Known = new();

    /// <summary>The fields in their order, those of a base class first. A property's field goes by the property's name.</summary>
    public static (string Name, FieldInfo Info)[] FieldsOf(Type type) => Known.GetOrAdd(type, static type =>
    {
        if (!IsOwn(type) && !type.IsEnum && type != typeof(Guid) && !Is(type, typeof(KeyValuePair<,>)))
            throw new NotSupportedException($"Save files can't hold a {type}.");
        return
        [
            .. type.IsValueType || type.BaseType == typeof(object) ? [] : FieldsOf(type.BaseType!),
            .. type.GetFields(Declared).OrderBy(field => field.MetadataToken).Select(field => (NameOf(field), field)),
        ];
    });

    /// <summary>False for the types of libraries.</summary>
    public static bool IsOwn(Type type) => type.Namespace?.Split('.')[0] == nameof(Quendrix);

    /// <summary>Files of older games don't have it. It keeps its default then.</summary>
    public static bool IsLater(FieldInfo field) => field.IsDefined(typeof(OptionalFieldAttribute));

    /// <summary>What a list or dictionary is made of; null for other types.</summary>
    public static Type? ItemOf(Type type) =>
        Is(type, typeof(List<>)) ? type.GenericTypeArguments[0] :
        Is(type, typeof(Dictionary<,>)) ? typeof(KeyValuePair<,>).MakeGenericType(type.GenericTypeArguments) :
        null;

    private static bool Is(Type type, Type generic) => type.IsGenericType && type.GetGenericTypeDefinition() == generic;

    private static string NameOf(FieldInfo field) => field.Name[0] == '<' ? field.Name[1..field.Name.IndexOf('>')] : field.Name;
}
