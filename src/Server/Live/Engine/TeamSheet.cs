using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;
using Quendrix.Model.Training;
using static Quendrix.Server.Balance.Matches;

namespace Quendrix.Server.Live.Engine;

/// <summary>A side in a match. Its players are numbers: the eleven from 0 in batting order, then the substitutes.</summary>
internal sealed class TeamSheet
{
    private readonly MatchSide side;
    private readonly List<Guid> ids;
    private readonly List<int> batters, bowlers;
    private readonly (int Player, string Position)[] powerPlay, regular;

    /// <summary>By bowler and formation, as long as the same players are on.</summary>
    private readonly Dictionary<(int Bowler, bool IsPowerPlay), Field> fields = [];

    /// <summary>The substitutes who can play and haven't come yet.</summary>
    private readonly List<int> bench;

    /// <param name="average">Of the skills of all who play.</param>
    public TeamSheet(MatchSide side, double average)
    {
        this.side = side;
        var squad = side.Squad;
        var substitutes = squad.LineUp.Where(static slot => SquadData.IsSubstitute(slot.Role)).OrderBy(static slot => slot.Role);
        ids = [.. squad.Batters, .. substitutes.Select(static slot => slot.PlayerID)];
        bench = [.. Enumerable.Range(squad.Batters.Count, ids.Count - squad.Batters.Count)
            .Where(number => squad.GetPlayerData(ids[number])!.InjuryID == 0)];
        batters = [.. Enumerable.Range(0, squad.Batters.Count)];
        bowlers = squad.Bolwers.ConvertAll(ids.IndexOf);
        Keeper = ids.IndexOf(squad.WicketKeepers[0]);
        BattingMentality = GetMentality(squad.NewTactics.GetValueOrDefault(Balance.Tactics.Batting));
        BowlingMentality = GetMentality(squad.NewTactics.GetValueOrDefault(Balance.Tactics.Bowling));
        Fielding = FieldingStyle.Of(squad.NewTactics.GetValueOrDefault(Balance.Tactics.Fielding));
        powerPlay = GetPlaces(static slot => slot.PowerPlayLineUp);
        regular = GetPlaces(static slot => slot.RegularLineUp);

        var training = new Dictionary<string, double>();
        foreach (var (bonus, percent) in side.Training)
        {
            foreach (var skill in TrainingRules.Bonuses[bonus]) training[skill] = 1 + percent / 100.0;
        }
        Players = ids.ConvertAll(id => new Cricketer(squad.GetPlayerData(id)!, average, training));

        (int, string)[] GetPlaces(Func<UnitLineUp, string?> find) =>
            [.. squad.LineUp.Where(static slot => slot.Role == SquadRole.Lineup).Select(slot => (ids.IndexOf(slot.PlayerID), find(slot)!))];
    }

    public List<Cricketer> Players { get; }

    /// <summary>Who bats, in this order.</summary>
    public IReadOnlyList<int> Batters => batters;

    /// <summary>Who bowls each over.</summary>
    public IReadOnlyList<int> Bowlers => bowlers;

    public int Keeper { get; private set; }

    /// <summary>From -2, very defensive, to 2, very offensive. So is the next.</summary>
    public int BattingMentality { get; }

    public int BowlingMentality { get; }

    public FieldingStyle Fielding { get; }

    public double InjuryRisk => side.InjuryRisk;

    public Field GetField(int over)
    {
        var key = (bowlers[over], over < PowerPlayOvers);
        if (!fields.TryGetValue(key, out var field)) fields[key] = field = MakeField(key.Item1, key.Item2 ? powerPlay : regular);
        return field;
    }

    /// <summary>A substitute takes over all that the player still had to do; if possible one of the same role.</summary>
    /// <param name="firstOver">From here on he can't bowl.</param>
    /// <returns>The substitute; -1 when nobody is left.</returns>
    public int Replace(int player, int firstOver, bool hasBatted)
    {
        if (bench.Count == 0) return -1;
        var substitute = bench.MaxBy(number => (Players[number].Player.Role == Players[player].Player.Role, Players[number].Player.CA));
        bench.Remove(substitute);
        fields.Clear();
        if (Keeper == player) Keeper = substitute;
        if (!hasBatted) batters[batters.IndexOf(player)] = substitute;
        for (var over = firstOver; over < bowlers.Count; over++)
        {
            if (bowlers[over] == player) bowlers[over] = substitute;
        }
        foreach (var places in new[] { powerPlay, regular })
        {
            var place = Array.FindIndex(places, place => place.Player == player);
            if (place >= 0) places[place].Player = substitute;
        }
        return substitute;
    }

    public SideLog ToLog() => new(
        ids, Players.ConvertAll(static player => player.Player.Condition - (float)player.Condition), batters, bowlers);

    /// <summary>The bowler stands where the first one of the innings does, and that one in his place.</summary>
    private Field MakeField(int bowler, (int Player, string Position)[] places)
    {
        var ace = Array.Find(places, static place => place.Position == ValidationUtil.FIELD_BL).Player;
        return new Field(this, Array.ConvertAll(places, place => (Exchange(place.Player), place.Position)));

        int Exchange(int player) => player == ace ? bowler : player == bowler ? ace : player;
    }

    private static int GetMentality(string? tactic) => tactic switch
    {
        "Very Offensive" => 2,
        "Offensive" => 1,
        "Defensive" => -1,
        "Very Defensive" => -2,
        _ => 0,
    };
}
