using System.Reflection;
using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;

namespace Quendrix.Server.Data;

/// <summary>Which classes are records, and what the database calls them.</summary>
internal static class Kinds
{
    public static readonly IReadOnlyDictionary<Type, KindAttribute> All = new Dictionary<Type, KindAttribute>(
    [
        // These are sent to the game as they are, and know nothing of the database.
        KeyValuePair.Create(typeof(AllianceData), new KindAttribute("AllianceData")),
        KeyValuePair.Create(typeof(ClubData), new KindAttribute("ClubData")),
        KeyValuePair.Create(typeof(SpecialTransferPlayer), new KindAttribute("SpecialTransferPlayer")),
        KeyValuePair.Create(typeof(SquadData), new KindAttribute("SquadData")),
        .. from type in typeof(Kinds).Assembly.GetTypes()
           let kind = type.GetCustomAttribute<KindAttribute>(inherit: false)
           where kind != null
           select KeyValuePair.Create(type, kind),
    ]);

    private static readonly Lazy<Dictionary<string, Type>> Types = new(static () => All.ToDictionary(static kind => kind.Value.Name, static kind => kind.Key));

    private static readonly HashSet<string> Light = [.. from kind in All.Values where kind.CanBeLost select kind.Name];

    /// <exception cref="InvalidOperationException">The class has no [Kind].</exception>
    public static string Of(Type type) => All.TryGetValue(type, out var kind) ? kind.Name
        : throw new InvalidOperationException($"{type.Name} is stored, so it needs a name that lasts: [Kind(\"{type.Name}\")].");

    /// <summary>Null for what only older games have stored.</summary>
    public static Type? Find(string kind) => Types.Value.GetValueOrDefault(kind);

    public static bool CanBeLost(string kind) => Light.Contains(kind);

    /// <exception cref="InvalidOperationException">Two classes have the same name: their records would overwrite each other.</exception>
    public static void Check()
    {
        if (All.GroupBy(static kind => kind.Value.Name, static kind => kind.Key).FirstOrDefault(static kind => kind.Count() > 1) is { } shared)
            throw new InvalidOperationException($"One of these needs another [Kind]: {string.Join(", ", shared)}.");
    }
}
