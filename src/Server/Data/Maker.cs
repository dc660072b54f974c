namespace Quendrix.Server.Data;

/// <summary>The one who <see cref="IMakes{T}"/>, if there is one.</summary>
internal static class Maker<T> where T : class
{
    public static readonly IMakes<T>? Instance = typeof(Store).Assembly.GetTypes()
        .SingleOrDefault(static type => type.IsClass && type.IsAssignableTo(typeof(IMakes<T>))) is { } type
            ? (IMakes<T>)Activator.CreateInstance(type, nonPublic: true)!
            : null;
}
