using Quendrix.Model.Players;

namespace Quendrix.Game.Training;

/// <summary>
/// Players are rested by packs for each, or all of them by the rest that would else come in some hours, which has one price. Wherever both
/// would do, the manager gets the cheaper one.
/// </summary>
partial class TrainingManager
{
    /// <summary>It costs less than packs for each, and some would still be tired after it.</summary>
    public static bool IsRestOfAllWorthwhile =>
        Items.RestPackUsedPerCycle < Model.SquadData.Players.Sum(GetPacksToRest) && !Model.SquadData.Players.TrueForAll(IsFitAfterNextRest);

    /// <param name="packs">Those that bring each player into perfect condition.</param>
    public static int GetPriceOfRest(IReadOnlyDictionary<Guid, int> packs) =>
        IsRestOfAllBetter(packs) ? Items.RestPackUsedPerCycle : packs.Values.Sum();

    /// <inheritdoc cref="GetPriceOfRest"/>
    /// <inheritdoc cref="FullyRestLineupAndSub"/>
    public void RestFully(IReadOnlyDictionary<Guid, int> packs, Action done)
    {
        if (IsRestOfAllBetter(packs)) SpeedUpRest(done);
        else UseRestPacks(packs, done);
    }

    private static bool IsRestOfAllBetter(IReadOnlyDictionary<Guid, int> packs) =>
        Items.RestPackUsedPerCycle < packs.Values.Sum() && packs.Keys.All(static id => IsFitAfterNextRest(Model.SquadData.GetPlayerData(id)!));

    private static int GetPacksToRest(PlayerData player) => Items.GetRequiredRestPackToRecover(100 - player.ConditionInt);

    private static bool IsFitAfterNextRest(PlayerData player) => player.ConditionInt + Items.RestCycleEffect >= 100;
}
