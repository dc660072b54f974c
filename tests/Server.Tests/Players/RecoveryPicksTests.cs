using Quendrix.Model.Players;
using Quendrix.Model.Rewards;

namespace Quendrix.Server.Tests.Players;

/// <summary>What packs would do for a player, step by step.</summary>
public sealed class RecoveryPicksTests
{
    private static readonly InAppItemConfig Items = new()
    {
        RestPackEffect = 20,
        HealthPackEffectValue = [new() { Day = 1, HealthPackUsed = 1 }, new() { Day = 2, HealthPackUsed = 2 }, new() { Day = 3, HealthPackUsed = 4 }],
        MoralePackEffectValue = [new() { Effect = 20, MoralePackUsed = 1 }, new() { Effect = 40, MoralePackUsed = 2 }],
    };

    /// <summary>An injury longer than any treatment is healed whole by the longest one.</summary>
    [Theory]
    [InlineData(2, 1, 1, 1)]
    [InlineData(2, 3, 2, 2)]
    [InlineData(9, 2, 2, 2)]
    [InlineData(9, 3, 9, 4)]
    public void Treatments_shorten_injuries(int injury, int steps, int healed, int packs)
    {
        var recovery = new Recovery(new PlayerViewData { injuryDay = injury, Condition = 100, Morale = 5 }, Items);
        for (var i = 0; i < steps; i++) recovery.ChangeHealing(1);
        Assert.Equal((injury - healed, packs), (recovery.InjuryDays, recovery.HealthPacks));
        recovery.ChangeHealing(-1);
        Assert.Equal(Math.Min(healed - 1, 2), recovery.HealedDays);
    }

    [Fact]
    public void Condition_and_morale_rise_to_their_best_and_no_further()
    {
        var recovery = new Recovery(new PlayerViewData { Condition = 65, Morale = 2 }, Items);
        recovery.ChangeMorale(1);
        Assert.Equal(3, recovery.Morale);
        for (var i = 0; i < 9; i++)
        {
            recovery.ChangeMorale(1);
            recovery.ChangeRest(1);
        }
        Assert.Equal((5, 2, 100, 2), (recovery.Morale, recovery.MoralePacks, recovery.Condition, recovery.RestPacks));
        Assert.Equal(0, new Recovery(new PlayerViewData { Condition = 100, Morale = 5 }, Items).MostRestPacks);
    }
}
