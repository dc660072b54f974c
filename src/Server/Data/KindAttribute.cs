using Quendrix.Model.Account;

namespace Quendrix.Server.Data;

/// <summary>What the database calls a record, where that isn't the name of its type.</summary>
[AttributeUsage(AttributeTargets.Class)]
internal sealed class KindAttribute(string name) : Attribute
{
    /// <summary>Whatever could be a record: its name is taken.</summary>
    private static readonly Type[] Records =
    [
        .. new[] { typeof(KindAttribute), typeof(UserData) }.SelectMany(static type => type.Assembly.GetTypes())
            .Where(static type => type is { IsClass: true, IsAbstract: false, IsNested: false } && type.GetConstructor(Type.EmptyTypes) != null),
    ];

    private string Name => name;

    public static string Of(Type type) =>
        type.GetCustomAttributes(typeof(KindAttribute), inherit: false) is [KindAttribute kind] ? kind.Name : type.Name;

    /// <exception cref="InvalidOperationException">Two classes have the same name: their records would overwrite each other.</exception>
    public static void CheckAll() => Check(Records);

    internal static void Check(IEnumerable<Type> records)
    {
        if (records.GroupBy(Of).FirstOrDefault(static kind => kind.Count() > 1) is { } shared)
            throw new InvalidOperationException($"One of these needs another name or a [Kind]: {string.Join(", ", shared)}.");
    }
}
