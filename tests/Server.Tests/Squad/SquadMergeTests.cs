using Quendrix.Model.Account;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.Sharing;
using Quendrix.Model.Squad.SquadValidation;
using static Quendrix.Server.Tests.Squad.TestSquad;

namespace Quendrix.Server.Tests.Squad;

/// <summary>Two managers change the squad of <see cref="TestSquad"/> at once.</summary>
public class SquadMergeTests
{
    private static readonly Guid speed = Id(501), risk = Id(502);

    // What the other has saved, what the manager has changed, and what he hears: "+" was taken over, "!" clashes.
    private static readonly Dictionary<string, (Action<SquadManager> Other, Action<SquadManager> Own, string Told)> cases = new()
    {
        ["they swap different batters"] = (squad => squad.SwapBattingOrder(Id(1), Id(2)), squad => squad.SwapBattingOrder(Id(9), Id(10)), "+Batting 1 2"),
        ["both swap the same batters"] = (squad => squad.SwapBattingOrder(Id(1), Id(2)), squad => squad.SwapBattingOrder(Id(1), Id(2)), ""),
        ["one batter goes to two places"] = (squad => squad.SwapBattingOrder(Id(1), Id(2)), squad => squad.SwapBattingOrder(Id(2), Id(3)), "!Batting 1 2"),
        ["a substitute comes on, a fielder moves"] = (
            squad => squad.SwapFieldAndSubsPosition(Id(3), Id(12)), squad => squad.MoveRegularFieldPosition(false, Id(7), "Fly Slip"), "+Bench 3 12"),
        ["a batter goes off whom the manager moves up"] = (
            squad => squad.SwapFieldAndSubsPosition(Id(3), Id(12)), squad => squad.SwapBattingOrder(Id(1), Id(3)), "!Bench 3 12"),
        ["another bowls first, a batter moves up"] = (squad => squad.SwapBowlerOrder(0, 2), squad => squad.SwapBattingOrder(Id(2), Id(9)), "+Field 2 4"),
        ["one bowler gets two overs in a row"] = (squad => squad.AssignBowlerOrder(Id(8), 2), squad => squad.AssignBowlerOrder(Id(8), 3), "!Bowling 4 8"),
        ["different tactics"] = (squad => squad.ChangeTactic(speed, "fast"), squad => squad.ChangeTactic(risk, "none"), "+Tactics "),
        ["one tactic"] = (squad => squad.ChangeTactic(speed, "fast"), squad => squad.ChangeTactic(speed, "slow"), "!Tactics "),
        ["several things, one of them twice"] = (
            squad =>
            {
                squad.SwapBattingOrder(Id(1), Id(2));
                squad.MoveRegularFieldPosition(false, Id(7), "Fly Slip");
            },
            squad => squad.MoveRegularFieldPosition(false, Id(7), "Leg Slip"), "+Batting 1 2, !Field 7"),
    };

    public static TheoryData<string> Cases => [.. cases.Keys];

    [Theory, MemberData(nameof(Cases))]
    public void What_both_have_done_comes_together(string name)
    {
        var (other, own) = (Edit(cases[name].Other), Edit(cases[name].Own));
        var merge = new SquadMerge(Edit(static _ => { }), own, other);

        Assert.Equal(cases[name].Told, string.Join(", ",
        [
            .. merge.TakenOver.Select(change => "+" + Tell(change)), .. merge.Clashes.Select(change => "!" + Tell(change)),
        ]));
        var (ownWins, otherWins) = (merge.Choose(ownWins: true), merge.Choose(ownWins: false));
        Assert.Empty(ValidationUtil.CheckSquad(ownWins));
        Assert.Empty(ValidationUtil.CheckSquad(otherWins));
        Assert.Equal(merge.Clashes.Count == 0, Show(ownWins).SetEquals(Show(otherWins)));
        // Whoever wins has all that he did.
        var before = Show(Edit(static _ => { }));
        Assert.Subset(Show(ownWins), Show(own).Except(before).ToHashSet());
        Assert.Subset(Show(otherWins), Show(other).Except(before).ToHashSet());
    }

    [Fact]
    public void Players_who_came_and_went_meanwhile_cost_nobody_his_edits()
    {
        var manager = new SquadManager(CompetitiveType.AllianceLeague) { SquadData = Legal(16) };
        manager.SwapBattingOrder(Id(9), Id(10));
        var saved = Legal(17);
        saved.RemovePlayer(Id(3));
        saved.SwapBatters(Id(1), Id(2));

        var merge = manager.Merge(saved)!;
        Assert.Empty(merge.Clashes);
        manager.Take(saved, merge.Choose(ownWins: true));

        Assert.True(manager.IsDataChanged);
        Assert.Empty(ValidationUtil.CheckSquad(manager.ManipulateSquadData));
        Assert.Equal([2, 1], manager.ManipulateSquadData.Batters.Take(2).Select(Number));
        Assert.Equal([10, 9], manager.ManipulateSquadData.Batters.Skip(8).Take(2).Select(Number));
    }

    [Fact]
    public void Edits_of_a_squad_that_is_gone_are_given_up()
    {
        var manager = new SquadManager(CompetitiveType.AllianceLeague) { SquadData = Legal(16) };
        manager.SwapBattingOrder(Id(9), Id(10));
        var (saved, isKept) = (Legal(16), true);
        foreach (var player in saved.Players.Take(14)) player.ID = Guid.NewGuid();
        manager.PlayersChanged += kept => isKept = kept;

        Assert.Null(manager.Merge(saved));
        manager.Take(saved);
        Assert.Equal((false, false), (isKept, manager.IsDataChanged));
    }

    private static string Tell(SquadChange change) => $"{change.Part} {string.Join(' ', change.Players.Select(Number).Order())}";

    private static SquadData Edit(Action<SquadManager> edit)
    {
        var manager = new SquadManager(CompetitiveType.AllianceLeague) { SquadData = Legal() };
        edit(manager);
        return manager.ManipulateSquadData;
    }

    private static HashSet<string> Show(SquadData squad) =>
    [
        .. squad.LineUp.Select(static slot => $"{Number(slot.PlayerID)} is {slot.Role} {slot.RegularLineUp}/{slot.PowerPlayLineUp}"),
        .. squad.Batters.Select(static (player, i) => $"{Number(player)} bats at {i}"),
        .. squad.Bolwers.Select(static (player, i) => $"{Number(player)} bowls over {i}"),
        .. squad.NewTactics.Select(static tactic => $"{tactic.Key} {tactic.Value}"),
    ];
}
