using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;
using Quendrix.Server.Tests.Squad;
using static Quendrix.Server.Tests.Squad.TestSquad;

namespace Quendrix.Server.Tests.Players;

public class PlayerOrderTests
{
    private static readonly DateTime now = new(2030, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    private static readonly PositionData[] positions =
        [.. FieldPosition.All.Select(position => new PositionData { Name = position.Name, PositionKey = position.Key })];

    private static readonly SpecialityData[] specialities =
        [.. CricketSpeciality.All.Select(speciality => new SpecialityData { ID = speciality.ID, Name = speciality.Name })];

    [Theory]
    [InlineData(SortButtonType.Position, false, "1 2 3 6 7 10 12 16")] // keeper, bowler, I4, I11, O1, O5
    [InlineData(SortButtonType.Condition, false, "2 3 10 1 7 12 16")]
    [InlineData(SortButtonType.Condition, true, "7 1 2 3 10 12 16")]
    [InlineData(SortButtonType.Batting, false, "1 2 3 7 10 12 16")]
    [InlineData(SortButtonType.Role, false, "16 3 2 1")]
    [InlineData(SortButtonType.Speciality, false, "16 2 7 1")]
    [InlineData(SortButtonType.Stat, false, "7 3 2 1")]
    [InlineData(SortButtonType.PlayerFame, false, "3 2 1")]
    [InlineData(SortButtonType.TokenPrice, true, "2 3 1")]
    [InlineData(SortButtonType.BattingSkill, true, "1 2")]
    [InlineData(SortButtonType.FieldingSkill, true, "2 1")]
    [InlineData(SortButtonType.Form, true, "16 12 10 7 3 2 1")]
    public void Each_column_has_its_order(SortButtonType column, bool desending, string expected)
    {
        int[] shown = [.. expected.Split(' ').Select(int.Parse)];
        var squad = Squad();
        var players = squad.Players.FindAll(player => shown.Contains(player.ShirtNumber));
        var order = new PlayerOrder
        {
            Squad = squad, WorkingCopy = squad, ServerTime = now, ConditionNeededToTrain = 30,
            Positions = positions, Specialities = specialities,
        };

        order.SortUserPlayers(players, column, desending);

        Assert.Equal(shown, players.Select(player => player.ShirtNumber));
    }

    [Fact]
    public void It_is_known_which_columns_begin_with_the_largest()
    {
        var order = new PlayerOrder { TrainingPerformance = static player => player.ShirtNumber };
        PlayerData small = new(), large = new()
        {
            ShirtNumber = 1, Condition = 1, Age = 1, RetireAge = 2, Morale = 1, CA = 1, ContractDuration = 2, Wage = 1, MarketValue = 1, TokenPrice = 1,
            PlayerFame = 1, PlayerFameChanged = 1, RecoveryRemain = 1, Stats = new() { MatchesPlayed = 1, Runs = 1, WicketsDowned = 1 },
            Attributes = { ["Batting"] = 1, ["Bowling"] = 1, ["Diving"] = 1 },
        };
        var compared = Enum.GetValues<SortButtonType>()
            .Select(column => (Column: column, Sign: order.ComparerOf(column)?.Invoke(small, large) ?? 0)).Where(static found => found.Sign != 0).ToList();
        Assert.True(compared.Count > 15);
        Assert.All(compared, static found => Assert.Equal(found.Sign > 0, PlayerOrder.IsLargestFirst(found.Column)));
    }

    private static SquadData Squad()
    {
        var squad = Legal(16);
        foreach (var player in squad.Players)
        {
            player.Condition = 80;
            player.ContractDuration = 3;
        }
        PlayerData one = squad.Player(1), two = squad.Player(2), three = squad.Player(3);
        PlayerData seven = squad.Player(7), last = squad.Player(16);
        (one.Condition, seven.Condition, last.Condition) = (60, 30, 100);
        (two.Role, three.Role, last.Role) = ("BT", "AR", "WK");
        (two.SpecialityID, seven.SpecialityID) = (CricketSpeciality.PRECISIONBATSMAN, CricketSpeciality.CATCHER);
        last.SpecialityID = CricketSpeciality.POWERBATSMEN;
        (one.Attributes, two.Attributes) = (new() { ["Dexterity"] = 9 }, new() { ["Throwing"] = 9 });
        (two.PlayerFame, three.PlayerFame) = (10, 20);
        (one.TokenPrice, two.TokenPrice, three.TokenPrice, two.MarketValue) = (5, 9, 9, 1);

        two.ContractDuration = 1;
        three.Age = three.RetireAge = seven.Age = seven.RetireAge = 35;
        one.RetireAge = two.RetireAge = 35;
        three.injuryRecoveryDate = now.AddDays(1);
        seven.InjuryID = 1;
        return squad;
    }
}
