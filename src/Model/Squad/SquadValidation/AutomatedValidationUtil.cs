using Quendrix.Model.Players;
using static Quendrix.Model.Squad.SquadValidation.ErrorType;
using static Quendrix.Model.Squad.SquadValidation.ValidationUtil;

namespace Quendrix.Model.Squad.SquadValidation;

/// <summary>Repairs a squad's formations, batting order, overs and keeper. Nobody leaves the line-up or the bench.</summary>
public static partial class AutomatedValidationUtil
{
    // Row by row: a fielder has the same place in both.
    private static readonly string[] positionRegular =
    [
        FIELD_WK, FIELD_BL, "Fly Slip", "Slip 1", "Gully", "Leg Gully",
        "Third Man", "Deep Fine Leg", "Deep Backward Point", "Deep Cover", "Deep Mid Wicket",
    ];

    private static readonly string[] positionPowerPlay =
    [
        FIELD_WK, FIELD_BL, "Fly Slip", "Short Third Man", "Short Fine Leg", "Leg Slip",
        "Gully", "Leg Gully", "Silly Point", "Third Man", "Deep Extra Cover",
    ];

    private static readonly Guid[] batting = [CricketSpeciality.POWERBATSMEN, CricketSpeciality.PRECISIONBATSMAN];
    private static readonly Guid[] bowling = [CricketSpeciality.FASTBOWLER, CricketSpeciality.SPINBOWLER];
    private static readonly Guid[] keeping = [CricketSpeciality.WICKETKEEPER];

    private static readonly (ErrorType[] Errors, Action<SquadData> Repair)[] repairs =
    [
        ([
            Formation_InvalidPlayNumber, Formation_PlayerNotInLineup, Formation_InvalidPosition, Formation_DuplicatedPosition,
            Formation_WicketKeeperNotFound, Formation_AceBowlerNotFound, Formation_WicketKeeperInRGAndPPNotSamePlayer,
            Formation_AceBowlerInRGAndPPNotSamePlayer, Formation_InvalidPlayerNumberInOuterField,
        ], FormationRebuildRgPp),
        ([
            Subsquadlist_NoBattingList, Subsquadlist_NumberPlayerInBattingList,
            Subsquadlist_BatterNotFoundInLineup, Subsquadlist_DuplicatedBatter,
        ], SubsquadlistRebuildBattinglist),
        ([
            Subsquadlist_NoBowlerList, Subsquadlist_NumberPlayerInBowlerList,
            Subsquadlist_BatterNotFoundInLineup, Subsquadlist_DuplicatedBatter,
            Subsquadlist_WicketkeeperAssignedAsAcebowler, Subsquadlist_ConsecutiveBowler, Subsquadlist_MaximumBowlNumber,
        ], SubsquadlistRebuildBowlerlist),
        ([
            Subsquadlist_NoWicketKeeperList, Subsquadlist_NumberPlayerInWicketKeeperList,
            Subsquadlist_BatterNotFoundInLineup, Subsquadlist_DuplicatedBatter,
        ], SubsquadlistRebuildWicketkeeperlist),
    ];

    /// <summary>
    /// Repairs what the errors of <see cref="CheckSquad"/> tell of. False, and nothing changed, for a squad with too many
    /// or too few players. True doesn't promise a legal squad: shirts, injuries and the bench stay as they are.
    /// </summary>
    public static bool ValidateSquad(SquadData squadData, IEnumerable<SquadError> errors)
    {
        var reported = errors.Select(error => error.type).ToHashSet();
        if (reported.Overlaps([Unitlist_MaxPlayer, Unitlist_MinPlayer])) return false;

        foreach (var (types, repair) in repairs)
        {
            if (reported.Overlaps(types)) repair(squadData);
        }
        CheckWicketKeeperIsFirstIntWicketKeeperList(squadData);
        CheckBowlerALeftIsFirstBowlerInBowlerList(squadData);
        return true;
    }

    /// <summary>Default positions, with the best bowler and the best keeper of the rest on their own.</summary>
    public static void FormationRebuildRgPp(SquadData squad)
    {
        var players = BestFirst(GetLineUpPlayerList(squad), bowling);
        var others = BestFirst(players.Skip(1), keeping);
        List<PlayerData> rows = [.. others.Take(1), .. players.Take(1), .. others.Skip(1)];
        foreach (var slot in squad.LineUp)
        {
            int row = rows.FindIndex(player => player.ID == slot.PlayerID);
            slot.RegularLineUp = positionRegular.ElementAtOrDefault(row);
            slot.PowerPlayLineUp = positionPowerPlay.ElementAtOrDefault(row);
        }
    }

    public static void SubsquadlistRebuildBattinglist(SquadData squad) =>
        squad.Batters = [.. BestFirst(GetLineUpPlayerList(squad), batting).Select(player => player.ID)];

    /// <summary>
    /// Five bowlers take turns: the ace, then those who are bowlers by speciality, last in the line-up first. The keeper has other work.
    /// </summary>
    public static void SubsquadlistRebuildBowlerlist(SquadData squad)
    {
        var (ace, keeper) = (GetBowlerALeft(squad), GetWicketKeeper(squad));
        var others = GetLineUpPlayerList(squad).Where(player => player.ID != ace && player.ID != keeper).ToLookup(IsBowler, player => player.ID);
        Guid[] bowlers = [ace, .. others[true].Reverse(), .. others[false]];
        squad.Bolwers = [.. Enumerable.Repeat(bowlers.Take(5), NUM_BOWL_20_BOWLER).SelectMany(five => five)];

        static bool IsBowler(PlayerData player) => bowling.Contains(player.SpecialityID);
    }

    public static void SubsquadlistRebuildWicketkeeperlist(SquadData squad)
    {
        var keeper = GetWicketKeeper(squad);
        if (keeper != Guid.Empty) squad.WicketKeepers = [keeper];
        else squad.WicketKeepers ??= [];
    }

    private static void CheckWicketKeeperIsFirstIntWicketKeeperList(SquadData squad)
    {
        if (squad.WicketKeepers is not [var first, ..] || first != GetWicketKeeper(squad))
            SubsquadlistRebuildWicketkeeperlist(squad);
    }

    private static void CheckBowlerALeftIsFirstBowlerInBowlerList(SquadData squad)
    {
        if (squad.Bolwers is not [var first, ..] || first != GetBowlerALeft(squad) || !CheckBowlerList20(squad))
            SubsquadlistRebuildBowlerlist(squad);
    }

    /// <summary>Nobody bowls twice running or too often. Someone from the bench may bowl here.</summary>
    private static bool CheckBowlerList20(SquadData squad) =>
        squad.Bolwers.All(id => squad.GetLineUp(id) is not null)
        && squad.Bolwers.Zip(squad.Bolwers.Skip(1)).All(overs => overs.First != overs.Second)
        && squad.Bolwers.CountBy(id => id).All(overs => overs.Value <= NUM_BOWL_20_BOWLER);

    private static Guid GetBowlerALeft(SquadData squad) => GetPlayerAt(squad, FIELD_BL);

    private static Guid GetWicketKeeper(SquadData squad) => GetPlayerAt(squad, FIELD_WK);

    private static Guid GetPlayerAt(SquadData squad, string position) =>
        squad.LineUp.Find(slot => slot.PowerPlayLineUp == position)?.PlayerID ?? Guid.Empty;

    private static IEnumerable<PlayerData> GetLineUpPlayerList(SquadData squad) =>
        squad.LineUp.Where(slot => slot.Role == SquadRole.Lineup)
            .Select(slot => squad.GetPlayerData(slot.PlayerID)).OfType<PlayerData>();

    /// <summary>Those with one of the specialities by ability, then the others as they came.</summary>
    private static List<PlayerData> BestFirst(IEnumerable<PlayerData> players, Guid[] specialities) =>
        [.. players.OrderByDescending(player => specialities.Contains(player.SpecialityID) ? player.CA : float.NegativeInfinity)];
}
