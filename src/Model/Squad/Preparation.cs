using Quendrix.Model.Players;
using Quendrix.Model.Rewards;

namespace Quendrix.Model.Squad;

/// <summary>How ready a squad is for its next match, and what its line-up and substitutes need to be more so.</summary>
public sealed class Preparation
{
    /// <summary>A player whose morale is at least this is in the best of moods for a match.</summary>
    public const int TargetMorale = 80;

    /// <summary>Videos that a manager may watch in a day to help his squad a little.</summary>
    public const int VideosPerDay = 10;

    private const int PlayersInLineUp = 11;
    private const int BowlersInLineUp = 5;

    public Preparation(SquadData squad, InAppItemConfig items, DateTime serverTime)
    {
        var team = squad.LineUpAndSubstitutes.ToArray();
        var injured = team.Where(player => player.IsPlayerInjured(serverTime)).ToArray();
        BowlersNotSet = squad.Bolwers.Count < BowlersInLineUp;
        BattersNotSet = squad.Batters.Count < PlayersInLineUp;
        RestPacks = CountPacks(team, player => items.GetRequiredRestPackToRecover(100 - player.ConditionInt));
        HealthPacks = CountPacks(injured, player => items.GetRequiredHealthPackForInjury(player.RecoveryRemain));
        MoralePacks = CountPacks(team.Where(static player => player.Morale < TargetMorale),
            player => items.GetRequiredMoralePackToRecover(TargetMorale - player.Morale));

        var condition = squad.LineUpPlayers.Sum(static player => player.ConditionInt) / (float)PlayersInLineUp;
        var lost = (100 - condition) / 2 + 30 * injured.Length + team.Sum(LostByMorale) + (BowlersNotSet ? 10 : 0) + (BattersNotSet ? 10 : 0);
        Level = Math.Clamp(100 - lost, 0, 100);
    }

    /// <summary>From 0 to 100.</summary>
    public float Level { get; }

    public bool BowlersNotSet { get; }

    public bool BattersNotSet { get; }

    /// <summary>By player, as are the others. A player who needs none isn't among them.</summary>
    public IReadOnlyDictionary<Guid, int> RestPacks { get; }

    public IReadOnlyDictionary<Guid, int> HealthPacks { get; }

    public IReadOnlyDictionary<Guid, int> MoralePacks { get; }

    private static Dictionary<Guid, int> CountPacks(IEnumerable<PlayerData> players, Func<PlayerData, int> count) =>
        players.Select(player => (player.ID, Packs: count(player))).Where(static need => need.Packs > 0)
            .ToDictionary(static need => need.ID, static need => need.Packs);

    private static float LostByMorale(PlayerData player) => player.Morale switch
    {
        >= TargetMorale => 0,
        > 60 => 0.5f,
        > 40 => 1,
        > 20 => 1.5f,
        _ => 2,
    };
}
