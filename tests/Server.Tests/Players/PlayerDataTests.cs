using Newtonsoft.Json.Linq;
using Quendrix.Model.Players;

namespace Quendrix.Server.Tests.Players;

public class PlayerDataTests
{
    private const string Keys = """
        ID FirstName LastName Height Weight Hand Condition Morale ContractDuration Age RetireAge Nationality
        ShirtNumber Attributes BoostList Roles Role SpecialityID CA matchPlays playerForm runCounts
        wicketCounts TrainingFactor IsInjured InjuryID injuryDate injuryRecoveryDate IsTrainingRole
        RoleTrainingProgress CurrentRoleTraining IsTrainingSpeciality SpecialityTrainingProgress
        CurrentSpecialityTraining ContractRenewCost MarketValue SellingPrice Wage TokenPrice RecoveryRemain
        PlayerFame PlayerFameChanged Stats
        """;

    private static readonly DateTime now = new(2030, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    [Fact]
    public void Only_facts_are_sent() => Assert.Equal(
        Keys.Split([' ', '\n']), JObject.FromObject(new PlayerData()).Properties().Select(property => property.Name));

    [Theory]
    [InlineData(30.5f, 30, false)]
    [InlineData(31.5f, 32, false)]
    [InlineData(30f, 30, true)]
    [InlineData(30.01f, 30, false)]
    public void Condition_is_rounded_to_even(float condition, int shown, bool isExhausted)
    {
        var player = new PlayerData { Condition = condition };
        Assert.Equal((shown, isExhausted), (player.ConditionInt, player.IsPlayerExhaust));
    }

    [Theory]
    [InlineData(0, 0, 1, true)]
    [InlineData(0, -1, 0, false)] // the last moment no longer counts
    [InlineData(0, 1, 2, false)]
    [InlineData(7, -2, -1, true)]
    public void Injury_goes_by_server_time(int injury, int from, int to, bool isInjured)
    {
        var player = new PlayerData { InjuryID = injury, injuryDate = now.AddHours(from), injuryRecoveryDate = now.AddHours(to) };
        Assert.Equal(isInjured, player.IsPlayerInjured(now));
    }

    [Theory]
    [InlineData("bl", ROLES.BL)]
    [InlineData("", ROLES.NONE)]
    [InlineData("Bowler", ROLES.NONE)]
    public void Role_is_read_from_its_code(string code, ROLES role) =>
        Assert.Equal(role, new PlayerData { Role = code }.GetRole());

    [Theory]
    [InlineData("tom", "Featherston", "t FEATHERSTON")]
    [InlineData("Tom", "Featherstone", "T Featherstone")]
    [InlineData("", "Moore", " MOORE")]
    public void Short_names_of_players_are_whole(string first, string last, string shown) =>
        Assert.Equal(shown, PlayerUtils.FormatName(first, last));
}
