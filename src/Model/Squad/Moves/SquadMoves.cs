using Quendrix.Model.Squad.SquadValidation;
using static Quendrix.Model.Squad.Moves.SquadSpot;
using static Quendrix.Model.Squad.SquadValidation.ValidationUtil;

namespace Quendrix.Model.Squad.Moves;

/// <summary>The one rule for who may go where in a squad. What it lets through leaves a legal squad legal.</summary>
/// <param name="isPowerPlay">The formation on the field.</param>
public sealed class SquadMoves(SquadData squad, bool isPowerPlay)
{
    /// <summary>Empty where nobody is.</summary>
    public Guid PlayerAt(SquadSpot spot) => spot switch
    {
        Field field => squad.LineUp.Find(slot => slot.Role == SquadRole.Lineup && slot.PositionIn(isPowerPlay) == field.Position)?.PlayerID ?? default,
        Bench bench => squad.LineUp.Find(slot => slot.Role == bench.Role)?.PlayerID ?? default,
        Batter batter => squad.Batters.ElementAtOrDefault(batter.Place),
        Over over => squad.Bolwers.ElementAtOrDefault(over.Number),
        Bowler bowler => bowler.Player,
        Row row => row.Player,
        _ => default,
    };

    /// <summary>On the field or on the bench; null for those who are in neither.</summary>
    public SquadSpot? SpotOf(Guid player) => squad.GetLineUp(player) switch
    {
        { Role: SquadRole.Lineup } slot => slot.PositionIn(isPowerPlay) is { } position ? new Field(position) : null,
        { } slot => new Bench(slot.Role),
        null => null,
    };

    /// <summary>What moving a row, or moving something to one, means: rows change what the list tells of both.</summary>
    public (SquadSpot From, SquadSpot To) Translate(SquadSpot from, SquadSpot to) => (from, to) switch
    {
        (Row { InOrder: true } source, Row { InOrder: true } target) when squad.Batters.Contains(source.Player) && squad.Batters.Contains(target.Player) =>
            (TurnOf(source.Player), TurnOf(target.Player)),
        // Whoever is in the row comes to the place that was carried to him.
        (Batter or Over, Row row) => (SpotOf(row.Player) ?? row, from),
        _ => (Place(from), Place(to)),
    };

    /// <summary>Null when the player at one place may go to the other; whoever is there takes his.</summary>
    public MoveRefusal? WhyNot(SquadSpot from, SquadSpot to)
    {
        var (player, other) = (PlayerAt(from), PlayerAt(to));
        if (player == default || player == other) return MoveRefusal.Unrelated;
        (from, to) = Translate(from, to);
        (player, other) = (PlayerAt(from), PlayerAt(to));
        return (from, to) switch
        {
            (Field source, Field target) => other == default ? WhyNotFree(source, target) : null,
            (_, Bench) when other == default => MoveRefusal.Unrelated,
            (Bench, Field) => other == default ? new MoveRefusal("bench_needs_player") : null,
            (Field, Batter) when other == default && squad.Batters.Contains(player) => MoveRefusal.Unrelated,
            (Field, Bench) or (Bench, Bench) or (Batter, Batter) or (Field, Batter) => null,
            (Bench, Batter or Over) => new MoveRefusal("cannot_swap"),
            (Bowler or Field, Over over) => WhyNotBowl(player, over.Number),
            (Over { Number: 0 }, Over) when other == default => new MoveRefusal("first_bowler_needs_successor"),
            (Over source, Over target) => WhyNotSwap(source.Number, target.Number),
            _ => MoveRefusal.Unrelated,
        };
    }

    /// <summary>Keeper and first bowler have to be somewhere, and the outer field has room for a few only.</summary>
    private MoveRefusal? WhyNotFree(Field from, Field to)
    {
        if (from.Position is FIELD_WK) return new("keeper_needs_successor");
        if (from.Position is FIELD_BL) return new("first_bowler_needs_successor");
        var limit = isPowerPlay ? MAX_PLAYER_OUTER_FIELD_POWER_PLAY_MODE : MAX_PLAYER_OUTER_FIELD_REGULAR_MODE;
        var isFull = IsOuter(to) && !IsOuter(from) && squad.OutFieldersCount(isPowerPlay) >= limit;
        return isFull ? new(isPowerPlay ? "outer_field_full_powerplay" : "outer_field_full") : null;
    }

    private MoveRefusal? WhyNotBowl(Guid player, int over) =>
        squad.WicketKeepers.Contains(player) ? new("wicket_keeper_cannot_be_bowler")
        : squad.Bolwers.Count(id => id == player) >= NUM_BOWL_20_BOWLER ? new("bowler_reach_maximum_number_overs")
        : BowlsBeside(squad.Bolwers, over, player) ? new("bowler_cannot_bowl_in_consecutive", player)
        : null;

    private MoveRefusal? WhyNotSwap(int overA, int overB)
    {
        List<Guid> after = [.. squad.Bolwers];
        (after[overA], after[overB]) = (after[overB], after[overA]);
        foreach (var over in new[] { overB, overA })
            if (BowlsBeside(after, over, after[over])) return new("bowler_cannot_bowl_in_consecutive", after[over]);
        return null;
    }

    private SquadSpot Place(SquadSpot spot) => spot is Row row ? SpotOf(row.Player) ?? row : spot;

    private Batter TurnOf(Guid player) => new(squad.Batters.IndexOf(player));

    private static bool BowlsBeside(List<Guid> bowlers, int over, Guid player) =>
        player != default && (bowlers.ElementAtOrDefault(over - 1) == player || bowlers.ElementAtOrDefault(over + 1) == player);

    private static bool IsOuter(Field field) => FieldPosition.All.Any(known => known.IsOuter && known.Name == field.Position);
}
