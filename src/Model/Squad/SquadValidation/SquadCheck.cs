using static Quendrix.Model.Squad.SquadValidation.ErrorType;
using static Quendrix.Model.Squad.SquadValidation.ValidationUtil;

namespace Quendrix.Model.Squad.SquadValidation;

/// <summary>One run of the rules over one squad.</summary>
internal sealed class SquadCheck(SquadData squad)
{
    private readonly List<SquadError> errors = [];
    private readonly List<Guid> lineup = [];

    public List<SquadError> Run()
    {
        CheckNumPlayerInSquad();
        CheckSlots();
        CheckBattingList();
        CheckBowlerList();
        CheckWicketKeeperList();
        CheckFormation();
        return errors;
    }

    private void CheckNumPlayerInSquad()
    {
        int count = squad.Players.Count;
        if (count > MAX_PLAYER_IN_SQUAD) Add(Unitlist_MaxPlayer, count, MAX_PLAYER_IN_SQUAD);
        if (count < MIN_PLAYER_IN_SQUAD) Add(Unitlist_MinPlayer, count, MIN_PLAYER_IN_SQUAD);
    }

    private void CheckSlots()
    {
        var shirts = new HashSet<int>();
        int[] substitutes = new int[4], reserves = new int[10];
        int injured = 0;
        foreach (var slot in squad.LineUp)
        {
            if (squad.GetPlayerData(slot.PlayerID) is not { } player) continue;
            if (!shirts.Add(player.ShirtNumber)) Add(Unitlist_DuplicatedShirtNumber, player.ShirtNumber);
            if (player.InjuryID != 0) injured++;

            if (slot.Role == SquadRole.Lineup)
                lineup.Add(player.ID);
            else if (SquadData.IsSubstitute(slot.Role))
                Take(substitutes, slot.Role - SquadRole.Substitute1, Unitlist_DuplicatedSubstitute);
            else if (SquadData.IsReserve(slot.Role))
                Take(reserves, slot.Role - SquadRole.Reserve1, Unitlist_DuplicatedReserve);
        }
        Expect(NUM_REQUIRED_LINEUP, lineup.Count, Unitlist_LineupNumber);
        Expect(NUM_REQUIRED_SUBSTITUTE, substitutes.Sum(), Unitlist_SubstituteNumber);
        if (reserves.Sum() < NUM_REQUIRED_RESERVE) Add(Unitlist_ReserveNumber, reserves.Sum(), NUM_REQUIRED_RESERVE);
        CheckReserveOrder(reserves);
        if (injured > MAX_INJURE_PLAYER) Add(Unitlist_InjureNumber, injured, MAX_INJURE_PLAYER);
    }

    private void Take(int[] slots, int index, ErrorType duplicated)
    {
        if (slots[index]++ > 0) Add(duplicated, index + 1);
    }

    private void CheckReserveOrder(int[] reserves)
    {
        foreach (int players in reserves.SkipWhile(players => players > 0))
        {
            if (players == 1) Add(Unitlist_ReserveOrder);
        }
    }

    private void CheckBattingList()
    {
        var batters = Listed(squad.Batters, NUM_REQUIRED_LINEUP,
            Subsquadlist_NoBattingList, Subsquadlist_NumberPlayerInBattingList);
        var seen = new HashSet<Guid>();
        foreach (var id in batters)
        {
            if (!lineup.Contains(id)) Add(Subsquadlist_BatterNotFoundInLineup, id);
            if (!seen.Add(id)) Add(Subsquadlist_DuplicatedBatter, id);
        }
    }

    private void CheckBowlerList()
    {
        var bowlers = Listed(squad.Bolwers, NUM_REQUIRED_BOWLER_20,
            Subsquadlist_NoBowlerList, Subsquadlist_NumberPlayerInBowlerList);
        var previous = Guid.Empty;
        foreach (var id in bowlers)
        {
            if (!lineup.Contains(id)) Add(Subsquadlist_BowlerNotFoundInLineup, id);
            if (id == previous) Add(Subsquadlist_ConsecutiveBowler, id);
            previous = id;
        }
        foreach (var overs in bowlers.GroupBy(id => id).Where(overs => overs.Count() > NUM_BOWL_20_BOWLER))
            Add(Subsquadlist_MaximumBowlNumber, overs.Key, overs.Count());
    }

    private void CheckWicketKeeperList()
    {
        var keepers = Listed(squad.WicketKeepers, NUM_REQUIRED_WICKET_KEEPER,
            Subsquadlist_NoWicketKeeperList, Subsquadlist_NumberPlayerInWicketKeeperList);
        var seen = new HashSet<Guid>();
        foreach (var id in keepers)
        {
            if (!lineup.Contains(id)) Add(Subsquadlist_WicketKeeperNotFoundInLineup, id);
            if (!seen.Add(id)) Add(Subsquadlist_DuplicatedWicketKeeper, id);
            if (squad.Bolwers is [var first, ..] && first == id) Add(Subsquadlist_WicketkeeperAssignedAsAcebowler, id);
        }
    }

    // Lists that a client sends can be missing.
    private List<Guid> Listed(List<Guid>? ids, int required, ErrorType missing, ErrorType wrongNumber)
    {
        if (ids is null) Add(missing);
        else Expect(required, ids.Count, wrongNumber);
        return ids ?? [];
    }

    private void CheckFormation()
    {
        var regular = CheckFormationLineupPlayer(CricketFormation.REGULAR, MAX_PLAYER_OUTER_FIELD_REGULAR_MODE);
        var powerPlay = CheckFormationLineupPlayer(CricketFormation.POWER_PLAY, MAX_PLAYER_OUTER_FIELD_POWER_PLAY_MODE);
        if (regular.wk != powerPlay.wk) Add(Formation_WicketKeeperInRGAndPPNotSamePlayer, regular.wk, powerPlay.wk);
        if (regular.bl != powerPlay.bl) Add(Formation_AceBowlerInRGAndPPNotSamePlayer, regular.bl, powerPlay.bl);
    }

    private (Guid wk, Guid bl) CheckFormationLineupPlayer(string formation, int maxOuter)
    {
        var slots = squad.LineUp.Where(slot => slot.Role == SquadRole.Lineup).DistinctBy(slot => slot.PlayerID).ToList();
        if (slots.Count != NUM_REQUIRED_LINEUP) Add(Formation_InvalidPlayNumber, formation, slots.Count, NUM_REQUIRED_LINEUP);

        Guid wk = default, bl = default;
        int outer = 0;
        var seen = new HashSet<string?>();
        foreach (var slot in slots)
        {
            var id = slot.PlayerID;
            string? position = slot.PositionIn(formation == CricketFormation.POWER_PLAY);
            if (!lineup.Contains(id)) Add(Formation_PlayerNotInLineup, formation, id);

            var known = FieldPosition.All.FirstOrDefault(known => known.Name == position);
            if (known is null) Add(Formation_InvalidPosition, position);
            else if (known.IsOuter) outer++;
            if (!seen.Add(position)) Add(Formation_DuplicatedPosition, position);

            if (position == FIELD_WK)
            {
                wk = id;
                if (squad.WicketKeepers?.Contains(id) != true) Add(Formation_WicketKeeperNotFoundInSubSquadList, id);
            }
            else if (position == FIELD_BL)
            {
                bl = id;
                if (squad.Bolwers is not [var first, ..]) Add(Formation_BowlerListIsEmpty);
                else if (first != id) Add(Formation_BowlerALeftNotFirstBowlerInSubSquadList, id);
            }
        }
        if (wk == default) Add(Formation_WicketKeeperNotFound, formation);
        if (bl == default) Add(Formation_AceBowlerNotFound, formation);
        if (outer > maxOuter) Add(Formation_InvalidPlayerNumberInOuterField, formation, outer, maxOuter);
        return (wk, bl);
    }

    private void Expect(int required, int count, ErrorType wrongNumber)
    {
        if (count != required) Add(wrongNumber, count, required);
    }

    private void Add(ErrorType type, params object?[] parameters) => errors.Add(new(type, parameters));
}
