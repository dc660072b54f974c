using Quendrix.Model.Players;
using Quendrix.Model.Squad.SquadValidation;

namespace Quendrix.Model.Squad;

/// <summary>Makes legal squads of 16 to 25 players, and mends others.</summary>
public static class SquadBuilder
{
    /// <summary>
    /// The ace is 0, and the better one bowls, the lower his number. The last two bowl half as much as the others, in the middle.
    /// </summary>
    private static readonly int[] overs = [0, 1, 0, 1, 2, 3, 4, 2, 5, 0, 3, 4, 1, 5, 3, 2, 0, 3, 1, 2];

    private static readonly string[] bowling = ["Bowling", "BowlCreativity"];

    /// <summary>Faults that no other line-up mends. A match can be played with them.</summary>
    private static readonly ErrorType[] harmless =
    [
        ErrorType.Unitlist_MaxPlayer, ErrorType.Unitlist_MinPlayer, ErrorType.Unitlist_DuplicatedShirtNumber, ErrorType.Unitlist_ReserveNumber,
        ErrorType.Unitlist_ReserveOrder, ErrorType.Unitlist_InjureNumber,
    ];

    /// <summary>Tactics, fame and ability figures stay empty.</summary>
    public static SquadData Build(IEnumerable<PlayerData> players, DateTime serverTime, Guid id = default)
    {
        var squad = new SquadData { ID = id, Players = [.. players], LastUpdatedCondition = serverTime };
        LineUpAnew(squad, serverTime);
        return squad;
    }

    /// <summary>
    /// Decides who plays, where, in which order, and who bowls. Players who share a shirt number get a free one.
    /// </summary>
    public static void LineUpAnew(SquadData squad, DateTime serverTime)
    {
        AutomatedValidationUtil.FixDuplicatedShirtNumber(squad);
        AutomatedValidationUtil.RebuildSquad(squad, serverTime);
        AutomatedValidationUtil.ValidateSquad(squad, ValidationUtil.CheckSquad(squad));
        if (squad.Bolwers.Count == 0) return;
        ChooseKeeper(squad);
        SetOrders(squad);
        FieldPlan.Apply(squad);
    }

    /// <summary>The manager's own order stays as far as possible. Where it is unclear who plays at all, it is made anew.</summary>
    /// <returns>False when there was nothing to mend.</returns>
    public static bool Mend(SquadData squad, DateTime serverTime)
    {
        if (IsSound(squad)) return squad.RelieveKeeper();
        AutomatedValidationUtil.ValidateSquad(squad, ValidationUtil.CheckSquad(squad));
        if (!IsSound(squad)) LineUpAnew(squad, serverTime);
        squad.RelieveKeeper();
        return true;
    }

    private static bool IsSound(SquadData squad) => ValidationUtil.CheckSquad(squad).TrueForAll(static error => harmless.Contains(error.type));

    /// <summary>Somebody who has learned it, best a batter: keepers don't bowl. The first bowler does it only if he has learned it.</summary>
    private static void ChooseKeeper(SquadData squad)
    {
        var keeper = squad.LineUpPlayers.Where(player => player.KeepsWicket || player.ID != squad.Bolwers[0])
            .MaxBy(static player => (player.KeepsWicket, player.GetRole() == ROLES.BT, player.GetRole() != ROLES.BL, player.CA))!;
        squad.SwapPositions(isPowerPlay: false, squad.WicketKeepers[0], keeper.ID);
    }

    /// <summary>The better somebody bats, the sooner he does. The best bowlers take turns after the one who stands there already.</summary>
    private static void SetOrders(SquadData squad)
    {
        var players = squad.LineUpPlayers.ToList();
        squad.Batters =
        [
            .. players.OrderByDescending(static player => (player.GetRole() != ROLES.BL, player.SumOf(QualityUtil.BattingGroup)))
                .Select(static player => player.ID),
        ];
        var bowlers = players.Where(player => player.ID != squad.Bolwers[0] && !player.IsWicketKeeper(squad))
            .OrderByDescending(static player => (player.GetRole() != ROLES.BT, player.SumOf(bowling))).Select(static player => player.ID)
            .Prepend(squad.Bolwers[0]).ToList();
        squad.Bolwers = [.. overs.Select(over => bowlers[over])];
    }
}
