using Quendrix.Model.Account;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;
using static Quendrix.Server.Tests.Squad.TestSquad;

namespace Quendrix.Server.Tests.Squad;

public class SquadManagerTests
{
    private readonly SquadManager manager = new(CompetitiveType.League) { SquadData = Legal() };

    // Who keeps, who bowls the first six overs, who opens the batting, and where players stand: regular/power play.
    private static readonly Dictionary<string, (Action<SquadManager> Edit, string Result)> edits = new()
    {
        ["the keeper and a slip change places"] = (
            squad => squad.SwapRegularFieldPosition(false, Id(1), Id(7)),
            "keeps 7, bowl 2 3 4 5 6 2, bat 1 2, 1 at Long Stop/Slip 1, 7 at Wicket Keeper/Wicket Keeper"),
        ["a bowler becomes keeper"] = (
            squad => squad.SwapRegularFieldPosition(true, Id(3), Id(1)),
            "keeps 3, bowl 2 1 4 5 6 2, bat 1 2, 3 at Wicket Keeper/Wicket Keeper, 1 at Slip 1/Gully"),
        ["two fielders change places in the power play"] = (
            squad => squad.SwapRegularFieldPosition(true, Id(3), Id(7)),
            "keeps 1, bowl 2 3 4 5 6 2, bat 1 2, 3 at Slip 1/Slip 1, 7 at Long Stop/Gully"),
        ["a bowler takes the first bowler's place"] = (
            squad => squad.SwapRegularFieldPosition(false, Id(2), Id(4)),
            "keeps 1, bowl 4 3 2 5 6 4, bat 1 2, 2 at Slip 2/Point, 4 at Bowler A-Left/Bowler A-Left"),
        ["a fielder moves"] = (
            squad => squad.MoveRegularFieldPosition(false, Id(3), "Fly Slip"),
            "keeps 1, bowl 2 3 4 5 6 2, bat 1 2, 3 at Fly Slip/Gully"),
        ["a reserve comes on for the keeper"] = (
            squad => squad.SwapFieldAndSubsPosition(Id(16), Id(1)),
            "keeps 16, bowl 2 3 4 5 6 2, bat 16 2, 16 at Wicket Keeper/Wicket Keeper, 1 at Reserve1"),
        ["a substitute comes on for the first bowler"] = (
            squad => squad.SwapFieldAndSubsPosition(Id(2), Id(12)),
            "keeps 1, bowl 12 3 4 5 6 12, bat 1 12, 2 at Substitute1, 12 at Bowler A-Left/Bowler A-Left"),
        ["a substitute and a reserve change slots"] = (
            squad => squad.SwapPlayerRole(Id(12), Id(20)),
            "keeps 1, bowl 2 3 4 5 6 2, bat 1 2, 12 at Reserve5, 20 at Substitute1"),
        ["two batters change places"] = (
            squad => squad.SwapBattingOrder(Id(1), Id(9)), "keeps 1, bowl 2 3 4 5 6 2, bat 9 2"),
        ["overs 1 and 3 change places"] = (
            squad => squad.SwapBowlerOrder(0, 2),
            "keeps 1, bowl 4 3 2 5 6 2, bat 1 2, 2 at Slip 2/Point, 4 at Bowler A-Left/Bowler A-Left"),
        ["another bowls over 2"] = (
            squad => squad.AssignBowlerOrder(Id(8), 1), "keeps 1, bowl 2 8 4 5 6 2, bat 1 2, 8 at Third Man/Slip 2"),
        ["the keeper bowls over 1"] = (
            squad => squad.AssignBowlerOrder(Id(1), 0),
            "keeps 2, bowl 1 3 4 5 6 2, bat 1 2, 1 at Bowler A-Left/Bowler A-Left, 2 at Wicket Keeper/Wicket Keeper"),
    };

    public static TheoryData<string> Edits => [.. edits.Keys];

    [Theory, MemberData(nameof(Edits))]
    public void Edits_keep_the_squad_legal(string edit)
    {
        edits[edit].Edit(manager);

        var squad = manager.ManipulateSquadData;
        var told = edits[edit].Result.Split(", ").Skip(3).Select(place => int.Parse(place.Split(' ')[0]));
        Assert.Equal(edits[edit].Result, string.Join(", ", [
            $"keeps {Numbers(squad.WicketKeepers)}",
            $"bowl {Numbers(squad.Bolwers.Take(6))}",
            $"bat {Numbers(squad.Batters.Take(2))}",
            .. told.Select(number => $"{number} at {Place(squad.Slot(number))}"),
        ]));
        Assert.Empty(ValidationUtil.CheckSquad(squad));
        Assert.Equivalent(Legal(), manager.SquadData, strict: true);
    }

    [Fact]
    public void No_over_is_ever_without_a_bowler()
    {
        manager.ManipulateSquadData.Bolwers = Ids(2, 3);
        manager.AssignBowlerOrder(Id(7), 0);

        Assert.Empty(ValidationUtil.CheckSquad(manager.ManipulateSquadData));
        Assert.Equal(Id(7), manager.ManipulateSquadData.Bolwers[0]);
    }

    [Fact]
    public void Edits_last_until_they_are_dropped_or_applied()
    {
        manager.SwapBattingOrder(Id(1), Id(2));
        var renewed = Legal();
        (renewed.Player(5).Condition, renewed.TrainingCount) = (90, 3);
        manager.Take(renewed);
        Assert.Equal((true, 90), (manager.IsDataChanged, manager.ManipulateSquadData.Player(5).Condition));

        manager.ApplyChange();
        Assert.Equal((false, Id(2), 3), (manager.IsDataChanged, manager.SquadData.Batters[0], manager.SquadData.TrainingCount));

        manager.SwapBattingOrder(Id(1), Id(2));
        manager.ReverseChange();
        Assert.Equal((false, Id(2)), (manager.IsDataChanged, manager.ManipulateSquadData.Batters[0]));
    }

    [Fact]
    public void Edits_outlast_players_who_come_and_go()
    {
        var told = new List<bool>();
        manager.PlayersChanged += told.Add;
        manager.SquadData = Legal(17);
        manager.SwapBattingOrder(Id(1), Id(2));
        manager.Take(Legal(20));
        var without5 = Legal(20);
        without5.RemovePlayer(Id(5));
        manager.Take(without5);
        var edited = manager.ManipulateSquadData;
        Assert.Empty(ValidationUtil.CheckSquad(edited));
        Assert.Equal((true, Id(2), 19), (manager.IsDataChanged, edited.Batters[0], edited.Players.Count));

        manager.Take(SquadBuilder.Build([new() { ID = Guid.NewGuid() }], default));
        Assert.Equal((false, "True True False"), (manager.IsDataChanged, string.Join(' ', told)));
    }

    [Fact]
    public void Who_is_lent_for_another_waits_until_a_full_squad_is_saved()
    {
        manager.SwapBattingOrder(Id(1), Id(2));
        var saved = Legal();
        saved.RemovePlayer(Id(20));
        saved.AddPlayer(new() { ID = Id(30), ShirtNumber = 30 });
        manager.TakeNewcomers(saved);
        Assert.False(manager.ManipulateSquadData.IsInSquad(Id(30)));
        var merged = manager.Merge(saved)!.Choose(ownWins: true);
        Assert.Equal((Id(2), true), (merged.Batters[0], merged.IsInSquad(Id(30))));
    }

    private static string Numbers(IEnumerable<Guid> ids) => string.Join(' ', ids.Select(Number));

    private static string Place(UnitLineUp slot) =>
        slot.Role == SquadRole.Lineup ? $"{slot.RegularLineUp}/{slot.PowerPlayLineUp}" : $"{slot.Role}";
}
