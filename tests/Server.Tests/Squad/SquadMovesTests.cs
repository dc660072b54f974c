using Quendrix.Model.Account;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.Moves;
using Quendrix.Model.Squad.SquadValidation;
using static Quendrix.Model.Squad.Moves.SquadSpot;
using static Quendrix.Server.Tests.Squad.TestSquad;

namespace Quendrix.Server.Tests.Squad;

/// <summary>Players 1 to 11 play, 1 keeps, 2 to 6 take turns to bowl; five stand in the outer field, two in the power play.</summary>
public class SquadMovesTests
{
    private const string Fine = "fine";
    private const string Nothing = "";

    public static TheoryData<string, string, string> Moves => new()
    {
        { "Slip 1", "Slip 2", Fine },
        { "Slip 1", "Wicket Keeper", Fine },
        { "Slip 1", "Long Stop", Fine },
        { "Slip 1", "Fly Slip", Fine },
        { "Slip 1", "Deep Cover", "outer_field_full" },
        { "Long Stop", "Deep Cover", Fine },
        { "Wicket Keeper", "Bowler A-Left", Fine },
        { "Wicket Keeper", "Fly Slip", "keeper_needs_successor" },
        { "Bowler A-Left", "Fly Slip", "first_bowler_needs_successor" },
        { "Slip 1", "Slip 1", Nothing },
        { "Fly Slip", "Slip 1", Nothing },
        { "bench 12", "Slip 1", Fine },
        { "bench 25", "Wicket Keeper", Fine },
        { "bench 12", "Fly Slip", "bench_needs_player" },
        { "Slip 1", "bench 12", Fine },
        { "bench 12", "bench 25", Fine },
        { "batter 1", "batter 11", Fine },
        { "batter 1", "Slip 1", Nothing },
        { "Slip 1", "over 2", Nothing },
        { "bowler 7", "over 1", Fine },
        { "bowler 1", "over 2", "wicket_keeper_cannot_be_bowler" },
        { "row 3", "row 1", Fine },
        { "row 1", "row 12", Fine },
        { "place 2", "Wicket Keeper", Fine },
        { "place 1", "over 2", "wicket_keeper_cannot_be_bowler" },
        { "over 2", "place 1", "wicket_keeper_cannot_be_bowler" },
        { "over 2", "place 7", Fine },
        { "batter 3", "place 12", "cannot_swap" },
        { "bowler 7", "over 2", Fine },
        { "bowler 3", "over 1", "bowler_reach_maximum_number_overs" },
        { "bowler 3", "over 2", Nothing },
        { "over 2", "over 4", Fine },
        { "over 2", "over 6", "bowler_cannot_bowl_in_consecutive #3" },
        { "over 1", "over 5", "bowler_cannot_bowl_in_consecutive #2" },
        { "over 19", "over 20", Fine },
        { "over 2", "bowler 7", Nothing },
    };

    [Theory, MemberData(nameof(Moves))]
    public void A_player_may_go(string from, string to, string expected) =>
        Assert.Equal(expected, Describe(new SquadMoves(Legal(), isPowerPlay: false).WhyNot(Spot(from), Spot(to))));

    [Fact]
    public void The_power_play_has_rules_of_its_own()
    {
        var moves = new SquadMoves(Legal(), isPowerPlay: true);
        Assert.Equal("outer_field_full_powerplay", Describe(moves.WhyNot(Spot("Slip 1"), Spot("Deep Cover"))));
        Assert.Equal(Fine, Describe(moves.WhyNot(Spot("Slip 1"), Spot("Long Leg"))));
    }

    [Fact]
    public void Whoever_has_an_over_beside_it_cant_bowl_it()
    {
        var squad = Legal();
        squad.SetBowler(10, Id(7));
        Assert.Equal("bowler_cannot_bowl_in_consecutive #7", Describe(new SquadMoves(squad, isPowerPlay: false).WhyNot(Spot("bowler 7"), Spot("over 12"))));
    }

    [Fact]
    public void Places_left_empty_are_filled_and_all_others_stay()
    {
        var manager = new SquadManager(CompetitiveType.League) { SquadData = Legal() };
        var (squad, batters) = (manager.ManipulateSquadData, Legal().Batters);
        foreach (var over in new[] { 0, 4, 5, 19 }) manager.Clear(new Over(over));
        manager.Clear(new Batter(3));
        manager.Move(new Field(squad.GetLineUp(batters[3])!.RegularLineUp!), new Batter(0), isPowerPlay: false);
        Assert.Equal([batters[3], .. batters.Take(3), .. batters.Skip(4)], squad.Batters);
        manager.Clear(new Batter(0));
        Assert.Equal([4, 5, 19], Enumerable.Range(0, 20).Where(over => squad.Bolwers[over] == Guid.Empty));

        squad.FillGaps();
        Assert.Empty(ValidationUtil.CheckSquad(squad));
        Assert.Equal(batters[3], squad.Batters[^1]);
        Assert.Equal(Legal().Bolwers.Take(4), squad.Bolwers.Take(4));
    }

    /// <summary>Squads turned upside down by thousands of allowed moves stay legal, and a refused over would have broken a rule.</summary>
    [Fact]
    public void No_allowed_move_breaks_a_rule()
    {
        var random = new Random(1);
        var manager = new SquadManager(CompetitiveType.League) { SquadData = Legal() };
        for (var i = 0; i < 20_000; i++)
        {
            var isPowerPlay = random.Next(2) == 0;
            var squad = manager.ManipulateSquadData;
            var (from, to) = (AnySpot(squad, random), AnySpot(squad, random));
            switch (new SquadMoves(squad, isPowerPlay).WhyNot(from, to))
            {
                case null:
                    manager.Move(from, to, isPowerPlay);
                    Assert.Empty(ValidationUtil.CheckSquad(squad));
                    Assert.DoesNotContain(squad.WicketKeepers[0], squad.Bolwers);
                    break;
                case { Player: var player } when player != default:
                    var broken = new SquadManager(CompetitiveType.League) { SquadData = SquadData.Clone(squad) };
                    broken.Move(from, to, isPowerPlay);
                    Assert.Contains(ValidationUtil.CheckSquad(broken.ManipulateSquadData),
                        static error => error.type == ErrorType.Subsquadlist_ConsecutiveBowler);
                    break;
            }
        }
    }

    /// <summary>Whom a row moves depends on what its list tells of the eleven. With the bench, all is exchanged.</summary>
    [Theory]
    [InlineData("row 1", "row 4", "1 keeps, 4 bats first")]
    [InlineData("place 1", "place 4", "4 keeps, 1 bats first")]
    [InlineData("row 12", "row 1", "12 keeps, 12 bats first")]
    [InlineData("batter 1", "place 4", "1 keeps, 4 bats first")]
    public void Rows_exchange_what_they_show(string from, string to, string expected)
    {
        var manager = new SquadManager(CompetitiveType.League) { SquadData = Legal() };
        manager.Move(Spot(from), Spot(to), isPowerPlay: false);
        var squad = manager.ManipulateSquadData;
        Assert.Equal(expected, $"{Number(squad.WicketKeepers[0])} keeps, {Number(squad.Batters[0])} bats first");
        Assert.Empty(ValidationUtil.CheckSquad(squad));
    }

    [Fact]
    public void An_emptied_order_can_be_filled_again_from_the_first_place()
    {
        var manager = new SquadManager(CompetitiveType.League) { SquadData = Legal() };
        for (var i = 0; i < 11; i++) manager.Clear(new Batter(0));
        foreach (var player in new[] { 5, 3 }) Carry(Spot($"place {player}"), new Batter(manager.ManipulateSquadData.Batters.Count));
        Assert.Equal(Ids(5, 3), manager.ManipulateSquadData.Batters);
        Carry(new Batter(0), new Batter(2));
        Assert.Equal(Ids(3, 5), manager.ManipulateSquadData.Batters);
        Assert.Equal(Nothing, Describe(new SquadMoves(manager.ManipulateSquadData, isPowerPlay: false).WhyNot(Spot("place 5"), new Batter(2))));

        void Carry(SquadSpot from, SquadSpot to)
        {
            Assert.Null(new SquadMoves(manager.ManipulateSquadData, isPowerPlay: false).WhyNot(from, to));
            manager.Move(from, to, isPowerPlay: false);
        }
    }

    [Fact]
    public void A_keeper_who_bowls_is_relieved_and_all_others_keep_their_overs()
    {
        var squad = Legal();
        (squad.Bolwers[6], squad.Bolwers[12]) = (Id(1), Id(1));
        Assert.True(SquadBuilder.Mend(squad, DateTime.UnixEpoch));
        Assert.Equal(Legal().Bolwers, squad.Bolwers);
        Assert.False(SquadBuilder.Mend(squad, DateTime.UnixEpoch));
    }

    private static SquadSpot AnySpot(SquadData squad, Random random) => random.Next(7) switch
    {
        0 => new Field(FieldPosition.All[random.Next(24)].Name),
        1 => new Bench((SquadRole)random.Next(12, 26)),
        2 => new Batter(random.Next(11)),
        3 => new Over(random.Next(20)),
        4 => new Row(squad.Players[random.Next(25)].ID, InOrder: true),
        5 => new Row(squad.Players[random.Next(25)].ID, InOrder: false),
        _ => new Bowler(squad.Batters[random.Next(11)]),
    };

    private static SquadSpot Spot(string text) => text.Split(' ') switch
    {
        ["bench", var role] => new Bench((SquadRole)int.Parse(role)),
        ["batter", var place] => new Batter(int.Parse(place) - 1),
        ["over", var number] => new Over(int.Parse(number) - 1),
        ["bowler", var player] => new Bowler(Id(int.Parse(player))),
        ["row", var player] => new Row(Id(int.Parse(player)), InOrder: true),
        ["place", var player] => new Row(Id(int.Parse(player)), InOrder: false),
        _ => new Field(text),
    };

    private static string Describe(MoveRefusal? refusal) =>
        refusal is null ? Fine : refusal.Player == default ? refusal.Reason : $"{refusal.Reason} #{Number(refusal.Player)}";
}
