using System.Collections.Concurrent;
using System.Reflection;

namespace Quendrix.Harness;

/// <summary>
/// Counts the game's own objects and event handlers that are still held on to: all that its static fields lead to. What is opened
/// and closed again and again mustn't make them more.
/// </summary>
public sealed class Census
{
    private const BindingFlags AllOfIt =
        BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.Instance | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<Type, FieldInfo[]> FieldsOf = new();

    private readonly Dictionary<string, int> counts = [];
    private readonly HashSet<object> known = new(ReferenceEqualityComparer.Instance);
    private readonly Stack<object> toVisit = new();

    private Census()
    {
        foreach (var type in AppDomain.CurrentDomain.GetAssemblies().Where(IsGame).SelectMany(static assembly => assembly.GetTypes()))
            if (!type.ContainsGenericParameters) AddFields(type, null);
        while (toVisit.TryPop(out var found)) Visit(found);
    }

    public static Census Take() => new();

    /// <summary>Kinds of which there are at least so many more than in an earlier census.</summary>
    public IEnumerable<string> MoreThanIn(Census earlier, int number) =>
        from kind in counts
        let more = kind.Value - earlier.counts.GetValueOrDefault(kind.Key)
        where more >= number
        orderby more descending
        select $"{more} more of {kind.Key}";

    private static bool IsGame(Assembly assembly) =>
        assembly.GetName().Name is "Quendrix.Engine" or "Quendrix.Game" or "Quendrix.Model";

    private void Visit(object found)
    {
        // Values belong to an object, which counts; a longer text has more of them.
        if (found is not ValueType) Count(found);
        if (found is Array items)
            foreach (var item in items) Add(item);
        for (var type = found.GetType(); type is not null; type = type.BaseType) AddFields(type, found);
    }

    private void Count(object found)
    {
        var method = (found as Delegate)?.Method;
        var type = method?.DeclaringType ?? found.GetType();
        if (!IsGame(type.Assembly)) return;
        var kind = $"{type}{(method is null ? "" : $".{method.Name}")}";
        counts[kind] = counts.GetValueOrDefault(kind) + 1;
    }

    /// <param name="owner">Null for static fields.</param>
    private void AddFields(Type type, object? owner)
    {
        foreach (var field in FieldsOf.GetOrAdd(type, static type => [.. type.GetFields(AllOfIt).Where(CanLead)]))
            if (field.IsStatic == owner is null) Add(field.GetValue(owner));
    }

    private static bool CanLead(FieldInfo field) =>
        field is { IsLiteral: false, FieldType: { IsPrimitive: false, IsPointer: false, IsFunctionPointer: false } };

    private void Add(object? found)
    {
        if (found is null or string or Enum or MemberInfo or Assembly or Module or Thread || found.GetType().IsPrimitive) return;
        if (found.GetType().IsValueType || known.Add(found)) toVisit.Push(found);
    }
}
