namespace Quendrix.Game.Core;

/// <summary>The classes of the game that do a certain thing, so that none of them has to be listed anywhere.</summary>
public static class Implementations<T> where T : class
{
    private static readonly Type[] Types =
    [
        .. typeof(Implementations<T>).Assembly.GetTypes()
            .Where(static type => type is { IsClass: true, IsAbstract: false } && type.IsAssignableTo(typeof(T)))
            .OrderBy(static type => type.FullName, StringComparer.Ordinal),
    ];

    /// <summary>A new one of each.</summary>
    public static T[] MakeAll() => [.. Types.Select(static type => (T)Activator.CreateInstance(type, nonPublic: true)!)];
}
