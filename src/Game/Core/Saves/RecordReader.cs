using System.Formats.Nrbf;
using System.Runtime.CompilerServices;

namespace Quendrix.Game.Core.Saves;

/// <summary>
/// Builds a record from what <see cref="RecordWriter"/> wrote. The record's own fields say which types are built; anything else in
/// the file makes it fail.
/// </summary>
internal sealed class RecordReader
{
    private readonly Dictionary<SerializationRecordId, object> built = [];

    public static T Read<T>(Stream input) where T : class => (T)new RecordReader().Build(NrbfDecoder.Decode(input), typeof(T))!;

    private object? Build(object? stored, Type type) => stored switch
    {
        ClassRecord record => built.TryGetValue(record.Id, out var known) ? known : BuildRecord(record, type),
        ArrayRecord array => BuildArray(array, type),
        _ => stored,
    };

    private object BuildRecord(ClassRecord record, Type type)
    {
        if (!record.TypeNameMatches(type)) throw new InvalidDataException($"Found {record.TypeName.FullName} in place of {type}.");
        if (RecordShape.ItemOf(type) is { } item)
        {
            var items = record.GetRawValue(record.HasMember("_items") ? "_items" : "KeyValuePairs");
            return built[record.Id] = Activator.CreateInstance(type, Build(items, item.MakeArrayType()))!;
        }
        var result = built[record.Id] = RuntimeHelpers.GetUninitializedObject(type);
        foreach (var (name, field) in RecordShape.FieldsOf(type))
        {
            if (!record.HasMember(name) && RecordShape.IsLater(field)) continue;
            field.SetValue(result, Build(record.GetRawValue(name), field.FieldType));
        }
        return result;
    }

    private Array BuildArray(ArrayRecord array, Type type)
    {
        var stored = array.GetArray(type);
        if (stored.GetType() == type) return stored;
        var items = Array.CreateInstance(type.GetElementType()!, stored.Length);
        for (var i = 0; i < items.Length; i++) items.SetValue(Build(stored.GetValue(i), type.GetElementType()!), i);
        return items;
    }
}
