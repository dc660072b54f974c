using System.Collections;
using System.Reflection;
using Newtonsoft.Json;

namespace Quendrix.Server.Tests.Model;

/// <summary>Makes records in which no member has its default value, so that a lost member shows.</summary>
internal sealed class Filler
{
    private int next = 1;

    public T Make<T>() => (T)Make(typeof(T));

    private object Make(Type type)
    {
        next++;
        if (type == typeof(string)) return $"text {next}";
        if (type == typeof(Guid)) return new Guid(next, 0, 0, new byte[8]);
        if (type == typeof(DateTime)) return new DateTime(2030, 1, 1, 0, 0, 0, DateTimeKind.Utc).AddTicks(next * 1234567L);
        if (type == typeof(TimeSpan)) return TimeSpan.FromSeconds(next);
        if (type == typeof(bool)) return true;
        if (type == typeof(long)) return 5_000_000_000L + next;
        if (type == typeof(decimal)) return 12_345_678_901_234_567.89m + next;
        if (type.IsEnum) return Enum.ToObject(type, next % (Enum.GetValues(type).Length - 1) + 1);
        if (type == typeof(float) || type == typeof(double)) return Convert.ChangeType(next + 0.25, type);
        if (type.IsPrimitive) return Convert.ChangeType(next, type);
        if (type.IsArray) return FillArray(type.GetElementType()!);
        var made = Activator.CreateInstance(type)!;
        if (made is IDictionary map) AddTo(map, type.GetGenericArguments());
        else if (made is IList list) list.Add(Make(type.GetGenericArguments()[0]));
        else FillMembers(made);
        return made;
    }

    private Array FillArray(Type item)
    {
        var array = Array.CreateInstance(item, 2);
        for (var i = 0; i < array.Length; i++) array.SetValue(Make(item), i);
        return array;
    }

    /// <summary>The second key is smaller than the first where keys are numbers, so that a lost order shows.</summary>
    private void AddTo(IDictionary map, Type[] types)
    {
        var keys = new[] { Make(types[0]), Make(types[0]) };
        foreach (var key in keys.Reverse()) map[key] = Make(types[1]);
    }

    private void FillMembers(object record)
    {
        var type = record.GetType();
        foreach (var field in type.GetFields(BindingFlags.Public | BindingFlags.Instance))
            field.SetValue(record, Make(field.FieldType));
        foreach (var property in type.GetProperties())
        {
            if (!property.CanWrite || property.IsDefined(typeof(JsonIgnoreAttribute))) continue;
            property.SetValue(record, Make(property.PropertyType));
        }
    }
}
