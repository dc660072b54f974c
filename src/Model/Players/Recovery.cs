using Quendrix.Model.Rewards;

namespace Quendrix.Model.Players;

/// <summary>The packs that a manager picks for one player, and what they would do for him. Nothing is spent here.</summary>
public sealed class Recovery(PlayerViewData player, InAppItemConfig items)
{
    private const int BestMorale = 5;
    private const int BestCondition = 100;

    public int RestPacks { get; private set; }

    public int MoralePacks { get; private set; }

    /// <summary>The days by which his injury gets shorter.</summary>
    public int HealedDays { get; private set; }

    public int HealthPacks => items.GetRequiredHealthPackForInjury(HealedDays);

    public int Condition => Math.Min(player.Condition + RestPacks * items.RestPackEffect, BestCondition);

    /// <summary>The most packs bring the best morale, whatever it was.</summary>
    public int Morale => MoralePacks == MostMoralePacks ? BestMorale : player.Morale + MoralePacks;

    public int InjuryDays => player.injuryDay - HealedDays;

    public int MostRestPacks =>
        items.RestPackEffect > 0 ? (BestCondition - player.Condition + items.RestPackEffect - 1) / items.RestPackEffect : 0;

    public int MostMoralePacks => Math.Min(BestMorale - player.Morale, items.MaxMoralePackRequired);

    public int MostHealedDays => player.injuryDay;

    public bool IsEmpty => RestPacks == 0 && MoralePacks == 0 && HealedDays == 0;

    /// <summary>These packs for the player as he is now, as far as he still needs them.</summary>
    public Recovery Renew(PlayerViewData now)
    {
        var renewed = new Recovery(now, items) { HealedDays = Math.Min(HealedDays, now.injuryDay) };
        renewed.ChangeRest(RestPacks);
        renewed.ChangeMorale(MoralePacks);
        return renewed;
    }

    public void ChangeRest(int step) => RestPacks = Math.Clamp(RestPacks + step, 0, MostRestPacks);

    public void ChangeMorale(int step) => MoralePacks = Math.Clamp(MoralePacks + step, 0, MostMoralePacks);

    /// <summary>The longest treatment that there is ends an injury of any length.</summary>
    public void ChangeHealing(int step)
    {
        var days = HealedDays + step;
        if (days >= items.MaxInjuryDays) days = step > 0 ? MostHealedDays : items.MaxInjuryDays - 1;
        HealedDays = Math.Clamp(days, 0, MostHealedDays);
    }
}
