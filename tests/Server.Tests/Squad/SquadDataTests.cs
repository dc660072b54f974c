using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;
using static Quendrix.Server.Tests.Squad.TestSquad;

namespace Quendrix.Server.Tests.Squad;

public class SquadDataTests
{
    [Fact]
    public void Short_orders_are_filled_up_as_far_as_the_line_up_goes()
    {
        var squad = Legal();
        squad.Batters = Ids(5, 9);
        squad.Bolwers = Ids(2, 3, 4, 5);

        squad.AutoFillOrders();

        Assert.Equal([5, 9, 1, 2, 3, 4, 6, 7, 8, 10, 11], squad.Batters.Select(Number));
        Assert.Equal([2, 3, 4, 5, 6], squad.Bolwers.Select(Number));
    }

    [Fact]
    public void Whoever_leaves_the_squad_is_replaced_from_the_bench()
    {
        var squad = Legal(18);
        squad.Player(15).InjuryID = 1;

        Assert.True(squad.RemovePlayer(Id(1)));

        Assert.Equal([14], squad.WicketKeepers.Select(Number));
        Assert.Equal(("Wicket Keeper", 1), (squad.Slot(14).RegularLineUp, squad.Player(14).GetBattingOrder(squad)));
        Assert.Equal((SquadRole.Substitute3, SquadRole.Reserve2), (squad.Slot(18).Role, squad.Slot(17).Role));
        Assert.Empty(ValidationUtil.CheckSquad(squad));

    }

    [Fact]
    public void A_bowler_follows_a_bowler_and_a_keeper_a_keeper_even_out_of_the_reserves()
    {
        var squad = Legal(18);
        squad.Player(2).Role = squad.Player(12).Role = "BL";
        squad.Player(1).SpecialityID = squad.Player(16).SpecialityID = CricketSpeciality.WICKETKEEPER;

        Assert.True(squad.RemovePlayer(Id(2)) && squad.RemovePlayer(Id(1)));

        Assert.Equal((12, 16), (Number(squad.Bolwers[0]), Number(squad.WicketKeepers[0])));
        Assert.Empty(ValidationUtil.CheckSquad(squad));
    }

    [Fact]
    public void Players_can_leave_one_by_one_until_the_squad_is_as_small_as_allowed()
    {
        for (var seed = 0; seed < 50; seed++)
        {
            var (random, squad) = (new Random(seed), Legal());
            while (squad.RemovePlayer(squad.Players[random.Next(squad.Players.Count)].ID)) Assert.Empty(ValidationUtil.CheckSquad(squad));
            Assert.Equal(16, squad.Players.Count);
        }
    }

    [Fact]
    public void Condition_returns_some_hours_after_the_last_time()
    {
        var noon = new DateTime(2030, 1, 1, 12, 0, 0, DateTimeKind.Utc);
        var squad = new SquadData { LastUpdatedCondition = noon };

        Assert.Equal(TimeSpan.FromHours(2), squad.TimeUntilNextConditionUpdate(3, noon.AddHours(1)));
        Assert.Equal(TimeSpan.FromHours(-1), squad.TimeUntilNextConditionUpdate(3, noon.AddHours(4).ToLocalTime()));
    }

    [Fact]
    public void The_outer_field_is_counted_for_each_formation()
    {
        var squad = Legal();
        squad.Slot(3).PowerPlayLineUp = "Long Stop";

        Assert.Equal((5, 3), (squad.OutFieldersCount(isPowerPlay: false), squad.OutFieldersCount(isPowerPlay: true)));
    }

    [Fact]
    public void A_slot_of_another_squad_finds_its_counterpart()
    {
        var squad = Legal();
        var other = new UnitLineUp { PlayerID = Id(300), RegularLineUp = "Point", PowerPlayLineUp = "Fly Slip" };

        Assert.Equal(Id(6), squad.GetPlayerFromLineUp(other)?.ID);
        Assert.Equal(squad.Players.Take(11), squad.LineUpPlayers);
    }
}
