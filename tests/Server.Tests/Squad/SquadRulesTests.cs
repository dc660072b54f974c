using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;
using static Quendrix.Server.Tests.Squad.TestSquad;

namespace Quendrix.Server.Tests.Squad;

public class SquadRulesTests
{
    // Errors by type, then their values; "#5" is player 5.
    private static readonly Dictionary<string, (Action<SquadData> Spoil, string[] Errors)> broken = new()
    {
        ["nothing wrong"] = (_ => { }, []),
        ["one player too many"] = (squad => squad.Players.Add(new()), ["Unitlist_MaxPlayer 26 25"]),
        ["one player too few"] = (squad => Keep(squad, 15), ["Unitlist_MinPlayer 15 16", "Unitlist_ReserveNumber 0 1"]),
        ["as few as allowed"] = (squad => Keep(squad, 16), []),
        ["two wear the same shirt"] = (squad => squad.Player(20).ShirtNumber = 7, ["Unitlist_DuplicatedShirtNumber 7"]),
        ["two are the first substitute"] = (
            squad => squad.Slot(13).Role = SquadRole.Substitute1, ["Unitlist_DuplicatedSubstitute 1"]),
        ["a reserve plays"] = (squad =>
        {
            squad.Slot(25).Role = SquadRole.Lineup;
            squad.Slot(25).RegularLineUp = squad.Slot(25).PowerPlayLineUp = "Fly Slip";
        }, [
            "Unitlist_LineupNumber 12 11", "Formation_InvalidPlayNumber Regular 12 11",
            "Formation_InvalidPlayNumber PowerPlay 12 11", "Formation_DuplicatedPosition Fly Slip",
        ]),
        ["reserves 1, 2 and 4"] = (squad => Reserves(squad, 1, 2, 4), ["Unitlist_ReserveOrder"]),
        ["reserves 2 and 3"] = (squad => Reserves(squad, 2, 3), ["Unitlist_ReserveOrder", "Unitlist_ReserveOrder"]),
        ["two are reserve 3, none reserve 2"] = (squad => Reserves(squad, 1, 3, 3), ["Unitlist_DuplicatedReserve 3"]),
        ["five injured"] = (squad => Injure(squad, 5), ["Unitlist_InjureNumber 5 4"]),
        ["four injured"] = (squad => Injure(squad, 4), []),

        ["no batters"] = (squad => squad.Batters = null!, ["Subsquadlist_NoBattingList"]),
        ["ten batters"] = (squad => squad.Batters.RemoveAt(0), ["Subsquadlist_NumberPlayerInBattingList 10 11"]),
        ["a substitute bats"] = (squad => squad.Batters[4] = Id(12), ["Subsquadlist_BatterNotFoundInLineup #12"]),
        ["one bats twice"] = (squad => squad.Batters[4] = Id(1), ["Subsquadlist_DuplicatedBatter #1"]),

        ["no bowlers"] = (squad => squad.Bolwers = null!,
            ["Subsquadlist_NoBowlerList", "Formation_BowlerListIsEmpty", "Formation_BowlerListIsEmpty"]),
        ["19 overs"] = (squad => squad.Bolwers.RemoveAt(19), ["Subsquadlist_NumberPlayerInBowlerList 19 20"]),
        ["a substitute bowls"] = (squad => squad.Bolwers[4] = Id(12), ["Subsquadlist_BowlerNotFoundInLineup #12"]),
        ["one bowls overs 5 and 6"] = (squad => squad.Bolwers[4] = Id(2), [
            "Subsquadlist_ConsecutiveBowler #2", "Subsquadlist_MaximumBowlNumber #2 5",
        ]),
        ["two bowl everything"] = (
            squad => squad.Bolwers = [.. Enumerable.Repeat(Ids(2, 3), 10).SelectMany(two => two)],
            ["Subsquadlist_MaximumBowlNumber #2 10", "Subsquadlist_MaximumBowlNumber #3 10"]),
        ["another bowls first"] = (squad => squad.Bolwers = [.. squad.Bolwers.Skip(1), Id(2)], [
            "Formation_BowlerALeftNotFirstBowlerInSubSquadList #2", "Formation_BowlerALeftNotFirstBowlerInSubSquadList #2",
        ]),

        ["no keepers"] = (squad => squad.WicketKeepers = null!, [
            "Subsquadlist_NoWicketKeeperList",
            "Formation_WicketKeeperNotFoundInSubSquadList #1", "Formation_WicketKeeperNotFoundInSubSquadList #1",
        ]),
        ["the keeper twice"] = (squad => squad.WicketKeepers = Ids(1, 1), [
            "Subsquadlist_NumberPlayerInWicketKeeperList 2 1", "Subsquadlist_DuplicatedWicketKeeper #1",
        ]),
        ["a reserve keeps"] = (squad => squad.WicketKeepers = Ids(16), [
            "Subsquadlist_WicketKeeperNotFoundInLineup #16",
            "Formation_WicketKeeperNotFoundInSubSquadList #1", "Formation_WicketKeeperNotFoundInSubSquadList #1",
        ]),
        ["the keeper bowls first"] = (squad => squad.Bolwers[0] = Id(1), [
            "Subsquadlist_WicketkeeperAssignedAsAcebowler #1",
            "Formation_BowlerALeftNotFirstBowlerInSubSquadList #2", "Formation_BowlerALeftNotFirstBowlerInSubSquadList #2",
        ]),

        ["two without a position"] = (squad => squad.Slot(3).RegularLineUp = squad.Slot(4).RegularLineUp = null,
            ["Formation_InvalidPosition ", "Formation_InvalidPosition ", "Formation_DuplicatedPosition "]),
        ["a position in small letters"] = (squad => squad.Slot(3).PowerPlayLineUp = "gully", ["Formation_InvalidPosition gully"]),
        ["six in the outer field"] = (squad => squad.Slot(3).RegularLineUp = "Deep Cover",
            ["Formation_InvalidPlayerNumberInOuterField Regular 6 5"]),
        ["three in the outer field of the power play"] = (squad => squad.Slot(3).PowerPlayLineUp = "Deep Cover",
            ["Formation_InvalidPlayerNumberInOuterField PowerPlay 3 2"]),
        ["another keeper in the power play"] = (squad =>
        {
            squad.Slot(1).PowerPlayLineUp = "Gully";
            squad.Slot(3).PowerPlayLineUp = "Wicket Keeper";
        }, ["Formation_WicketKeeperNotFoundInSubSquadList #3", "Formation_WicketKeeperInRGAndPPNotSamePlayer #1 #3"]),
        ["no bowler in the power play"] = (squad => squad.Slot(2).PowerPlayLineUp = "Short Third Man",
            ["Formation_AceBowlerNotFound PowerPlay", "Formation_AceBowlerInRGAndPPNotSamePlayer #2 #0"]),
    };

    // The repair leaves players, their shirts and injuries, and the bench alone, and a substitute who bowls.
    private static readonly HashSet<ErrorType> leftAlone =
    [
        .. Enumerable.Range(0, (int)ErrorType.Formation_NoFormation).Select(type => (ErrorType)type),
        ErrorType.Subsquadlist_BowlerNotFoundInLineup,
    ];

    public static TheoryData<string> Broken => [.. broken.Keys];

    // The default formations have room for eleven.
    public static TheoryData<string> Mendable => [.. broken.Keys.Except(["a reserve plays"])];

    [Theory, MemberData(nameof(Broken))]
    public void Every_broken_rule_is_found(string fault)
    {
        var squad = Legal();
        broken[fault].Spoil(squad);

        Assert.Equal(broken[fault].Errors, ValidationUtil.CheckSquad(squad).Select(Describe));
    }

    [Theory, MemberData(nameof(Mendable))]
    public void Repair_mends_line_up_and_orders(string fault)
    {
        var squad = Legal();
        broken[fault].Spoil(squad);
        var before = SquadData.Clone(squad);
        var errors = ValidationUtil.CheckSquad(squad);

        bool isRepaired = AutomatedValidationUtil.ValidateSquad(squad, errors);

        Assert.Equal(squad.Players.Count is >= 16 and <= 25, isRepaired);
        var left = errors.Where(error => leftAlone.Contains(error.type)).Select(Describe);
        Assert.Equal(left, ValidationUtil.CheckSquad(squad).Select(Describe));
        if (errors.TrueForAll(error => leftAlone.Contains(error.type))) Assert.Equivalent(before, squad, strict: true);
    }

    [Fact]
    public void Any_squad_can_be_built_spoilt_and_repaired()
    {
        for (int seed = 0; seed < 300; seed++)
        {
            var random = new Random(seed);
            var squad = SquadBuilder.Build(SomePlayers(random), DateTime.UnixEpoch);
            Assert.Empty(ValidationUtil.CheckSquad(squad));

            Scramble(squad, random);
            AutomatedValidationUtil.ValidateSquad(squad, ValidationUtil.CheckSquad(squad));
            Assert.Empty(ValidationUtil.CheckSquad(squad));
        }
    }

    [Fact]
    public void A_bowler_with_gloves_bowls_when_a_batter_can_keep_wicket()
    {
        var players = Legal(16).Players;
        foreach (var (i, player) in players.Index()) player.Role = i % 2 == 0 ? "BL" : "BT";
        foreach (var i in new[] { 9, 14 }) players[i].SpecialityID = CricketSpeciality.WICKETKEEPER;
        players[12].SpecialityID = CricketSpeciality.FASTBOWLER;

        var squad = SquadBuilder.Build(players, DateTime.UnixEpoch);

        Assert.Empty(ValidationUtil.CheckSquad(squad));
        Assert.Equal(Ids(10), squad.WicketKeepers);
        Assert.Equal(4, squad.Bolwers.Count(bowler => bowler == Id(15)));
    }

    /// <summary>Where nobody is a bowler by speciality, he would bowl first.</summary>
    [Fact]
    public void The_best_player_keeps_wicket_when_nobody_else_can()
    {
        var players = Legal(16).Players;
        players.ForEach(static player => player.SpecialityID = default);
        var best = players.MaxBy(static player => player.CA)!;
        best.SpecialityID = CricketSpeciality.WICKETKEEPER;

        var squad = SquadBuilder.Build(players, DateTime.UnixEpoch);

        Assert.Empty(ValidationUtil.CheckSquad(squad));
        Assert.Equal([best.ID], squad.WicketKeepers);
    }

    [Fact]
    public void Rebuilt_orders_follow_speciality_and_ability()
    {
        var squad = Legal();
        foreach (int number in new[] { 3, 7, 9 }) squad.Player(number).SpecialityID = CricketSpeciality.SPINBOWLER;
        foreach (int number in new[] { 4, 8 }) squad.Player(number).SpecialityID = CricketSpeciality.POWERBATSMEN;
        squad.Batters.Clear();
        squad.Bolwers.Clear();

        AutomatedValidationUtil.ValidateSquad(squad, ValidationUtil.CheckSquad(squad));

        Assert.Equal([2, 9, 7, 3, 4, 2], squad.Bolwers.Take(6).Select(Number));
        Assert.Equal([8, 4, 1, 2, 3, 5, 6, 7, 9, 10, 11], squad.Batters.Select(Number));
    }

    [Fact]
    public void Repair_copes_with_strangers_and_surplus()
    {
        var squad = Legal();
        squad.LineUp.RemoveAll(slot => slot.Role == SquadRole.Lineup);
        squad.LineUp.AddRange(Ids(200, 1).Select(id => new UnitLineUp { PlayerID = id }));

        Assert.True(AutomatedValidationUtil.ValidateSquad(squad, ValidationUtil.CheckSquad(squad)));
        Assert.Equal(Ids(1), squad.Batters);
    }

    [Fact]
    public void Gaps_on_the_bench_are_closed()
    {
        var squad = Legal(20);
        squad.LineUp.RemoveAll(slot => slot.PlayerID == Id(13) || slot.PlayerID == Id(17));

        AutomatedValidationUtil.UnitlistRebuildSubSquadRole(squad);
        AutomatedValidationUtil.UnitlistRebuildRevSquadRole(squad);

        Assert.Equal([12, 13, 14, 16, 17, 18, 19], squad.LineUp.Skip(11).Select(slot => (int)slot.Role));
    }

    [Fact]
    public void The_four_longest_injured_stay_so()
    {
        var squad = Legal();
        Injure(squad, 6);
        foreach (int number in new[] { 1, 2, 4, 5 }) squad.Player(number).injuryRecoveryDate = DateTime.UnixEpoch.AddDays(number);

        Assert.Equal([3, 6], AutomatedValidationUtil.RemoveExceedInjuredNumber(squad).Select(player => player.ShirtNumber));
        Assert.Equal(4, squad.Players.Count(player => player.InjuryID != 0));
    }

    [Fact]
    public void Errors_survive_as_text()
    {
        var error = new SquadError(ErrorType.Subsquadlist_NumberPlayerInBattingList, [10, "a,b"]);

        Assert.Equal("25,2,10,a#b,True", error.ToSaveFileString());
        Assert.Equal(
            "Subsquadlist_NumberPlayerInBattingList: Invalid number of player in batting list (10/a,b).",
            SquadError.ParseSaveFileString(error.ToSaveFileString()).ToString());
    }

    private static void Keep(SquadData squad, int players)
    {
        squad.Players.RemoveRange(players, squad.Players.Count - players);
        squad.LineUp.RemoveRange(players, squad.LineUp.Count - players);
    }

    private static void Reserves(SquadData squad, params int[] slots)
    {
        Keep(squad, 15 + slots.Length);
        for (int i = 0; i < slots.Length; i++) squad.Slot(16 + i).Role = (SquadRole)(15 + slots[i]);
    }

    private static void Injure(SquadData squad, int players)
    {
        foreach (var player in squad.Players.Take(players)) player.InjuryID = 1;
    }

    private static string Describe(SquadError error)
    {
        var values = error.parameters.Select(value => value is Guid id ? $"#{Number(id)}" : $"{value}");
        return string.Join(' ', [$"{error.type}", .. values]);
    }

    private static IEnumerable<PlayerData> SomePlayers(Random random)
    {
        int injured = random.Next(5);
        for (int i = random.Next(16, 26); i > 0; i--)
        {
            yield return new()
            {
                ID = Guid.NewGuid(),
                ShirtNumber = random.Next(1, 30),
                CA = random.Next(300, 900),
                SpecialityID = random.GetItems([Guid.Empty, .. CricketSpeciality.All.Select(speciality => speciality.ID)], 1)[0],
                InjuryID = i <= injured ? 1 : 0,
            };
        }
    }

    private static void Scramble(SquadData squad, Random random)
    {
        string?[] positions = [null, "", "Nowhere", .. FieldPosition.All.Select(position => position.Name)];
        var playing = squad.LineUp.Where(slot => slot.Role == SquadRole.Lineup).ToList();
        foreach (var slot in playing.Take(random.Next(12)))
        {
            slot.RegularLineUp = random.GetItems(positions, 1)[0];
            slot.PowerPlayLineUp = random.GetItems(positions, 1)[0];
        }
        Guid[] ids = [.. playing.Select(slot => slot.PlayerID)];
        if (random.Next(2) == 0) squad.Batters = [.. random.GetItems(ids, random.Next(13))];
        if (random.Next(2) == 0) squad.Bolwers = [.. random.GetItems(ids, random.Next(22))];
        if (random.Next(2) == 0) squad.WicketKeepers = [.. random.GetItems(ids, random.Next(3))];
    }
}
