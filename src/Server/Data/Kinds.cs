using System.Reflection;
using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;

namespace Quendrix.Server.Data;

/// <summary>Which classes are records, and what the database calls them.</summary>
internal static class Kinds
{
    /// <summary>Those that are sent to the game as they are, and so can't say it themselves.</summary>
    private static readonly Dictionary<Type, string> Sent = new()
    {
        [typeof(AllianceData)] = "AllianceData",
        [typeof(ClubData)] = "ClubData",
        [typeof(SpecialTransferPlayer)] = "SpecialTransferPlayer",
        [typeof(SquadData)] = "SquadData",
    };

    private static readonly Dictionary<Type, string> Names = new(
    [
        .. Sent,
        .. from type in typeof(Kinds).Assembly.GetTypes()
           let kind = type.GetCustomAttribute<KindAttribute>(inherit: false)
           where kind != null
           select KeyValuePair.Create(type, kind.Name),
    ]);

    public static IReadOnlyDictionary<Type, string> All => Names;

    /// <exception cref="InvalidOperationException">The class has no [Kind].</exception>
    public static string Of(Type type) =>
        Names.GetValueOrDefault(type) ?? throw new InvalidOperationException($"{type.Name} is stored, so it needs a name that lasts: [Kind(\"{type.Name}\")].");

    /// <exception cref="InvalidOperationException">Two classes have the same name: their records would overwrite each other.</exception>
    public static void Check()
    {
        if (Names.GroupBy(static kind => kind.Value, static kind => kind.Key).FirstOrDefault(static kind => kind.Count() > 1) is { } shared)
            throw new InvalidOperationException($"One of these needs another [Kind]: {string.Join(", ", shared)}.");
    }
}
