using System.Diagnostics.CodeAnalysis;

namespace Quendrix.Model.Containers;

/// <summary>Pairs that are found from either side. Nobody has two partners.</summary>
public sealed class Map<T1, T2> where T1 : notnull where T2 : notnull
{
    private readonly Dictionary<T1, T2> firstToSecond;
    private readonly Dictionary<T2, T1> secondToFirst;

    public Map() : this([])
    {
    }

    /// <exception cref="ArgumentException">Two have the same partner.</exception>
    public Map(Dictionary<T1, T2> pairs)
    {
        firstToSecond = pairs;
        secondToFirst = pairs.ToDictionary(static pair => pair.Value, static pair => pair.Key);
    }

    /// <summary>One that takes the partner of another leaves it its own.</summary>
    /// <exception cref="KeyNotFoundException">It has no partner so far.</exception>
    public T2 this[T1 first]
    {
        get => firstToSecond[first];
        set => Set(firstToSecond, secondToFirst, first, value);
    }

    /// <summary>The first one of a pair, found by the second.</summary>
    public T1 this[T2 second]
    {
        get => secondToFirst[second];
        set => Set(secondToFirst, firstToSecond, second, value);
    }

    public void Add(T1 first, T2 second)
    {
        if (Contain(first) || Contain(second)) throw new ArgumentException("Duplicate first or second");
        firstToSecond.Add(first, second);
        secondToFirst.Add(second, first);
    }

    public bool Remove(T1 first) => firstToSecond.Remove(first, out var second) && secondToFirst.Remove(second);

    public bool Remove(T2 second) => secondToFirst.Remove(second, out var first) && firstToSecond.Remove(first);

    public bool TryGetByFirst(T1 first, [MaybeNullWhen(false)] out T2 second) => firstToSecond.TryGetValue(first, out second);

    public bool TryGetBySecond(T2 second, [MaybeNullWhen(false)] out T1 first) => secondToFirst.TryGetValue(second, out first);

    public bool Contain(T1 first) => firstToSecond.ContainsKey(first);

    public bool Contain(T2 second) => secondToFirst.ContainsKey(second);

    private static void Set<TKey, TValue>(Dictionary<TKey, TValue> there, Dictionary<TValue, TKey> back, TKey key, TValue value)
        where TKey : notnull where TValue : notnull
    {
        var old = there[key];
        if (back.TryGetValue(value, out var rival)) (there[rival], back[old]) = (old, rival);
        else back.Remove(old);
        (there[key], back[value]) = (value, key);
    }
}
