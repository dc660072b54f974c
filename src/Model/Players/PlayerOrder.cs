using System.Diagnostics;
using Quendrix.Model.Squad;

namespace Quendrix.Model.Players;

/// <summary>
/// Sorts tables of players by a column. Each column has an order of its own, which for many puts the largest value
/// first; "descending" is its reverse.
/// </summary>
public sealed class PlayerOrder
{
    private static readonly string[] roleRanks = ["AR", "BT", "BL", ""];
    private static readonly string[] specialityRanks = [.. CricketSpeciality.All.Select(speciality => speciality.Name), ""];

    /// <summary>The squad that tells where the players stand.</summary>
    public SquadData Squad { get; init; } = new();

    /// <summary>The squad that tells who bats when and who sits on the bench: the one being edited, if any.</summary>
    public SquadData WorkingCopy { get; init; } = new();
    public IReadOnlyList<PositionData> Positions { get; init; } = [];
    public IReadOnlyList<SpecialityData> Specialities { get; init; } = [];
    public DateTime ServerTime { get; init; }
    public int ConditionNeededToTrain { get; init; }

    /// <summary>The name of a country by its ISO code.</summary>
    public Func<string, string> NationName { get; init; } = code => code;

    /// <summary>The club that sent a player to the alliance squad.</summary>
    public Func<PlayerData, string> ClubName { get; init; } = _ => "";
    public Func<PlayerData, int> TrainingPerformance { get; init; } = _ => 0;

    /// <summary>In the column's own order the largest value comes first.</summary>
    public static bool IsLargestFirst(SortButtonType column) => column is SortButtonType.Condition or SortButtonType.ConditionWithOutRole
        or SortButtonType.MatchPlayed or SortButtonType.Runs or SortButtonType.WicketKeeper or SortButtonType.Years or SortButtonType.Wage
        or SortButtonType.Value or SortButtonType.PlayerFame or SortButtonType.PlayerFameChanged or SortButtonType.Performance or SortButtonType.Injury;

    public void SortUserPlayers(List<PlayerData> players, SortButtonType column, bool desending)
    {
        // The other way round, the line-up still comes before the bench.
        if (column == SortButtonType.Condition && desending) players.Sort(ByCondition(mostFirst: false));
        else Sort(players, ComparerOf(column), desending);
    }

    /// <summary>The column's own order; none for a column that leaves the list as it is.</summary>
    public Comparison<PlayerData>? ComparerOf(SortButtonType column) => column switch
    {
        SortButtonType.Position => By(PositionKey),
        SortButtonType.Number => By(player => player.ShirtNumber),
        SortButtonType.Name => By(player => $"{player.FirstName} {player.LastName}", StringComparer.InvariantCulture),
        SortButtonType.Role => By(player => RoleRank(player.Role)),
        SortButtonType.Speciality => By(player => SpecialityRank(player.SpecialityID)),
        SortButtonType.Condition => ByCondition(mostFirst: true),
        SortButtonType.ConditionWithOutRole => By(player => -player.ConditionInt),
        SortButtonType.Age => By(player => player.Age),
        SortButtonType.Stat => By(StatPriority),
        SortButtonType.Morale => By(player => player.Morale),
        SortButtonType.Quality => By(player => player.CA),
        SortButtonType.MatchPlayed => By(player => -player.Stats.MatchesPlayed),
        SortButtonType.Runs => By(player => -player.Stats.Runs),
        SortButtonType.WicketKeeper => By(player => -player.Stats.WicketsDowned),
        SortButtonType.Batting => By(BattingPlaceOrRole),
        SortButtonType.Years => By(player => -player.ContractDuration),
        SortButtonType.Wage => By(player => -player.Wage),
        SortButtonType.Value => By(player => -player.MarketValue),
        SortButtonType.TokenPrice => By(player => (player.TokenPrice, player.MarketValue)),
        SortButtonType.Nationality => By(player => NationName(player.Nationality), StringComparer.InvariantCultureIgnoreCase),
        SortButtonType.PlayerFame => By(player => -player.PlayerFame),
        SortButtonType.PlayerFameChanged => By(player => -player.PlayerFameChanged),
        SortButtonType.ClubName => By(ClubName, StringComparer.InvariantCulture),
        SortButtonType.Performance => By(player => (-TrainingPerformance(player), -player.ShirtNumber)),
        SortButtonType.Injury => By(player => -player.RecoveryRemain),
        SortButtonType.BattingSkill => By(player => player.SumOf(PlayerViewData.BattingSkills)),
        SortButtonType.BowlingSkill => By(player => player.SumOf(PlayerViewData.BowlingSkills)),
        SortButtonType.FieldingSkill => By(player => player.SumOf(PlayerViewData.FieldingSkills)),
        _ => null,
    };

    private static void Sort(List<PlayerData> players, Comparison<PlayerData>? comparer, bool desending)
    {
        if (comparer is not null) players.Sort(comparer);
        if (desending) players.Reverse();
    }

    private static Comparison<PlayerData> By<T>(Func<PlayerData, T> key, IComparer<T>? comparer = null)
    {
        comparer ??= Comparer<T>.Default;
        return (one, other) => comparer.Compare(key(one), key(other));
    }

    private static int RoleRank(string role) =>
        Rank(roleRanks, role, "PlayerData: cannot GetCricketRoleNumberNew() unsupported role: ");

    private int SpecialityRank(Guid id) =>
        Rank(specialityRanks, Specialities.FirstOrDefault(speciality => speciality.ID == id)?.Name ?? "",
            "PlayerData: cannot GetSpecialtyNumber() unsupported SpecialityString: ");

    private static int Rank(string[] ranks, string name, string error)
    {
        int rank = Array.IndexOf(ranks, name);
        if (rank < 0) Trace.TraceError(error + name);
        return rank;
    }

    private Comparison<PlayerData> ByCondition(bool mostFirst) => By(player =>
    (
        player.GetRoleRank(WorkingCopy),
        mostFirst ? -player.ConditionInt : player.ConditionInt,
        BattingPlaceOrRole(player)
    ));

    // Shorter keys first, so that "I2" stands before "I10".
    private (int, int, string) PositionKey(PlayerData player)
    {
        string text = player.GetPositionText(Squad, Positions);
        return (player.GetPositionSortOrder(Squad, Positions), text.Length, text);
    }

    private int? BattingPlaceOrRole(PlayerData player) =>
        player.GetBattingOrder(WorkingCopy) is > 0 and var place ? place : (int?)player.GetSquadRole(WorkingCopy);

    /// <summary>The worse a player's state, the lower: last season, injured, too tired to train.</summary>
    private int StatPriority(PlayerData player) =>
        (player.ContractDurationWithAge == 1 ? 5 : 10)
        - (player.IsPlayerInjured(ServerTime) ? 3 : 0)
        - (player.Condition <= ConditionNeededToTrain ? 2 : 0);
}
