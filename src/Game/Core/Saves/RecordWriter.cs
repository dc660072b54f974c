using System.Collections;
using System.Formats.Nrbf;
using System.Globalization;
using static System.Formats.Nrbf.SerializationRecordType;

namespace Quendrix.Game.Core.Saves;

/// <summary>
/// Writes a record and all that it holds in the binary format MS-NRBF. Objects follow one another and refer to each other by
/// number; values, texts and structs stand inside their owner.
/// </summary>
internal sealed class RecordWriter
{
    private const int LibraryId = 1;

    /// <summary>How each simple type is numbered and written.</summary>
    private static readonly Dictionary<Type, (byte Code, Action<BinaryWriter, object> Write)> Primitives = new()
    {
        [typeof(bool)] = (1, static (output, value) => output.Write((bool)value)),
        [typeof(byte)] = (2, static (output, value) => output.Write((byte)value)),
        [typeof(decimal)] = (5, static (output, value) => output.Write(((decimal)value).ToString(CultureInfo.InvariantCulture))),
        [typeof(double)] = (6, static (output, value) => output.Write((double)value)),
        [typeof(short)] = (7, static (output, value) => output.Write((short)value)),
        [typeof(int)] = (8, static (output, value) => output.Write((int)value)),
        [typeof(long)] = (9, static (output, value) => output.Write((long)value)),
        [typeof(float)] = (11, static (output, value) => output.Write((float)value)),
        [typeof(TimeSpan)] = (12, static (output, value) => output.Write(((TimeSpan)value).Ticks)),
        [typeof(DateTime)] = (13, static (output, value) => output.Write(TicksAndKind((DateTime)value))),
    };

    private readonly BinaryWriter output = new(new MemoryStream());
    private readonly Dictionary<object, int> ids = new(ReferenceEqualityComparer.Instance);
    private readonly Queue<object> waiting = new();

    /// <summary>The object that carries the names and types of its class; later ones point to it.</summary>
    private readonly Dictionary<Type, int> described = [];
    private int lastId = LibraryId;

    public static byte[] Write(object record)
    {
        var writer = new RecordWriter();
        writer.WriteGraph(record);
        return ((MemoryStream)writer.output.BaseStream).ToArray();
    }

    private void WriteGraph(object record)
    {
        Begin(SerializedStreamHeader, IdOf(record), -1, 1, 0);
        Begin(BinaryLibrary, LibraryId);
        output.Write(nameof(Quendrix));
        while (waiting.TryDequeue(out var next))
            if (next is Array array) WriteArray(array);
            else WriteClass(next, ids[next]);
        Begin(MessageEnd);
    }

    private void WriteArray(Array array)
    {
        const byte single = 0;
        var item = array.GetType().GetElementType()!;
        Begin(BinaryArray, ids[array]);
        output.Write(single);
        output.Write(array.Rank);
        output.Write(array.Length);
        WriteTypes(item);
        foreach (var value in array) WriteValue(value, item);
    }

    private void WriteClass(object value, int id)
    {
        var type = value.GetType();
        var members = MembersOf(value, type);
        if (described.TryGetValue(type, out var first)) Begin(ClassWithId, id, first);
        else
        {
            described.Add(type, id);
            var isOwn = RecordShape.IsOwn(type);
            Begin(isOwn ? ClassWithMembersAndTypes : SystemClassWithMembersAndTypes, id);
            output.Write(type.FullName!);
            output.Write(members.Length);
            foreach (var member in members) output.Write(member.Name);
            WriteTypes([.. members.Select(member => member.Type)]);
            if (isOwn) output.Write(LibraryId);
        }
        foreach (var member in members) WriteValue(member.Value, member.Type);
    }

    private void WriteTypes(params Type[] types)
    {
        foreach (var type in types) output.Write((byte)KindOf(type));
        foreach (var type in types)
        {
            var kind = KindOf(type);
            if (kind == Kind.Primitive) output.Write(Primitives[type].Code);
            if (kind is Kind.SystemClass or Kind.Class) output.Write(type.FullName!);
            if (kind == Kind.Class) output.Write(LibraryId);
        }
    }

    private void WriteValue(object? value, Type type)
    {
        if (value is null) Begin(ObjectNull);
        else if (Primitives.TryGetValue(type, out var primitive)) primitive.Write(output, value);
        else if (value is string text)
        {
            Begin(BinaryObjectString, ++lastId);
            output.Write(text);
        }
        else if (type.IsValueType) WriteClass(value, ++lastId);
        else if (value.GetType() != type) throw new NotSupportedException($"Save files can't hold a {value.GetType()} as {type}.");
        else Begin(MemberReference, IdOf(value));
    }

    private void Begin(SerializationRecordType record, params ReadOnlySpan<int> numbers)
    {
        output.Write((byte)record);
        foreach (var number in numbers) output.Write(number);
    }

    private int IdOf(object value)
    {
        if (ids.TryGetValue(value, out var id)) return id;
        ids.Add(value, ++lastId);
        waiting.Enqueue(value);
        return lastId;
    }

    private static Kind KindOf(Type type) =>
        Primitives.ContainsKey(type) ? Kind.Primitive :
        type == typeof(string) ? Kind.String :
        type == typeof(object) ? Kind.Object :
        RecordShape.IsOwn(type) ? Kind.Class :
        Kind.SystemClass;

    /// <summary>Lists and dictionaries are kept as the array of their items, beside a few members that belong to their classes.</summary>
    private static (string Name, Type Type, object? Value)[] MembersOf(object value, Type type)
    {
        if (RecordShape.ItemOf(type) is not { } item)
            return [.. RecordShape.FieldsOf(type).Select(field => (field.Name, field.Info.FieldType, field.Info.GetValue(value)))];
        var collection = (ICollection)value;
        var items = Array.CreateInstance(item, collection.Count);
        collection.CopyTo(items, 0);
        if (value is IList)
            return [("_items", items.GetType(), items), ("_size", typeof(int), items.Length), ("_version", typeof(int), 0)];
        return
        [
            ("Version", typeof(int), 0),
            ("Comparer", typeof(object), null),
            ("HashSize", typeof(int), items.Length),
            ("KeyValuePairs", items.GetType(), items),
        ];
    }

    private static long TicksAndKind(DateTime date) => date.Ticks | (long)date.Kind << 62;

    /// <summary>How a member's type is told.</summary>
    private enum Kind : byte
    {
        Primitive,
        String,
        Object,
        SystemClass,
        Class,
    }
}
