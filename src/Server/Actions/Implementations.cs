namespace Quendrix.Server.Actions;

/// <summary>One of each class that does a certain thing, in their <see cref="IInOrder"/>; where none matters, by their names.</summary>
internal static class Implementations<T> where T : class
{
    public static readonly T[] All =
    [
        .. typeof(Implementations<T>).Assembly.GetTypes()
            .Where(static type => type is { IsClass: true, IsAbstract: false } && type.IsAssignableTo(typeof(T)))
            .OrderBy(static type => type.FullName, StringComparer.Ordinal)
            .Select(static type => (T)Activator.CreateInstance(type, nonPublic: true)!)
            .OrderBy(static one => (one as IInOrder)?.Order),
    ];
}
