using Quendrix.Model.Players;
using Quendrix.Model.Rewards;
using Quendrix.Model.Squad;

namespace Quendrix.Server.Tests.Squad;

public sealed class PreparationTests
{
    private static readonly DateTime now = new(2030, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    private static readonly InAppItemConfig items = new()
    {
        RestPackEffect = 10,
        HealthPackEffectValue = [new() { Day = 3, HealthPackUsed = 2 }],
        MoralePackEffectValue = [new() { Effect = 20, MoralePackUsed = 1 }, new() { Effect = 40, MoralePackUsed = 2 }],
    };

    private static readonly Dictionary<string, (Action<SquadData> Change, float Level, int RestPacks, int HealthPacks, int MoralePacks)> cases = new()
    {
        ["nothing"] = (static _ => { }, 100, 0, 0, 0),
        ["a tired player"] = (static squad => squad.Player(1).Condition = 78, 99, 3, 0, 0),
        ["a tired substitute"] = (static squad => squad.Player(12).Condition = 78, 100, 3, 0, 0),
        ["a tired, injured and sad reserve"] = (static squad => Hurt(squad, 16), 100, 0, 0, 0),
        ["an injured substitute"] = (static squad => Injure(squad.Player(12)), 70, 0, 2, 0),
        ["four injured"] = (static squad => squad.Players[..4].ForEach(Injure), 0, 0, 8, 0),
        ["morale 80"] = (static squad => squad.Player(1).Morale = 80, 100, 0, 0, 0),
        ["morale 61"] = (static squad => squad.Player(1).Morale = 61, 99.5f, 0, 0, 1),
        ["morale 60"] = (static squad => squad.Player(1).Morale = 60, 99, 0, 0, 1),
        ["morale 40"] = (static squad => squad.Player(1).Morale = 40, 98.5f, 0, 0, 2),
        ["too few bowlers"] = (static squad => squad.Bolwers = squad.Bolwers[..4], 90, 0, 0, 0),
        ["too few batters"] = (static squad => squad.Batters.RemoveAt(0), 90, 0, 0, 0),
        ["a place left empty"] = (static squad => squad.LineUp.RemoveAt(0), 95.45f, 0, 0, 0),
    };

    public static TheoryData<string> Names => [.. cases.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public void What_a_squad_lacks_lowers_its_level(string lack)
    {
        var (change, level, rest, health, morale) = cases[lack];
        var squad = TestSquad.Legal();
        foreach (var player in squad.Players) (player.Condition, player.Morale) = (100, 90);
        change(squad);
        var preparation = new Preparation(squad, items, now);

        Assert.Equal(level, preparation.Level, 0.01f);
        Assert.Equal((rest, health, morale),
            (preparation.RestPacks.Values.Sum(), preparation.HealthPacks.Values.Sum(), preparation.MoralePacks.Values.Sum()));
    }

    private static void Injure(PlayerData player) => (player.InjuryID, player.RecoveryRemain) = (1, 3);

    private static void Hurt(SquadData squad, int number)
    {
        Injure(squad.Player(number));
        (squad.Player(number).Condition, squad.Player(number).Morale) = (10, 10);
    }
}
