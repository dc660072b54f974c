using Quendrix.Engine;
using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Flights;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Ui;

/// <summary>Rewards arrive as icons that fly to the top bar, whose numbers then count up.</summary>
partial class UIManager
{
    private const int FewIcons = 3;

    /// <summary>The top bar, while there is one.</summary>
    public IRewardCounters? RewardCounters { get; set; }

    public FloatFlying FloatFly => field ??= Add(new FloatFlying { Order = AbovePopups });

    public FloatPopping FloatPop => field ??= Add(new FloatPopping { Order = AbovePopups });

    /// <summary>How many icons stand for an amount.</summary>
    public static int GetProperFlyingObjectAmount(int amount) => amount switch
    {
        < 1 => 0,
        <= 3 => 3,
        <= 14 => 7,
        <= 37 => 12,
        <= 80 => 16,
        <= 176 => 20,
        <= 500 => 30,
        _ => 10,
    };

    public static IconType IconOf(InAppItemType itemType) => itemType switch
    {
        InAppItemType.Cash => IconType.Money,
        InAppItemType.Token => IconType.Token,
        InAppItemType.HealthPack => IconType.Health,
        InAppItemType.MoralePack => IconType.Morale,
        _ => IconType.Rest,
    };

    public void SetFlyObject(IconType type, Element spawner, decimal itemAmount, int flyAmount = FewIcons, bool isScaleAnim = false)
    {
        if (flyAmount < 1) return;
        if (type is not (IconType.Money or IconType.Morale or IconType.Rest or IconType.Health or IconType.Token))
        {
            Log.Error($"UIManager: Unable to SetFlyObject() because of unsupported IconType: {type}");
            return;
        }
        if (Fly(type, spawner, flyAmount)) RewardCounters!.CountUp(type, itemAmount, flyAmount, isScaleAnim);
    }

    /// <summary>One flight for each amount above zero.</summary>
    public void SetFlyObjects(Element spawnPos, int tokens, decimal cash, int healthPacks, int moralPacks, int restPacks)
    {
        foreach (var (type, amount) in new[]
        {
            (IconType.Token, tokens), (IconType.Money, cash), (IconType.Health, healthPacks), (IconType.Morale, moralPacks), (IconType.Rest, restPacks),
        })
            if (amount > 0) SetFlyObject(type, spawnPos, amount);
    }

    /// <summary>
    /// One flight for each kind that the top bar counts. Experience fills the ring of the manager's level as far as he has come.
    /// </summary>
    public void SetFlyObjects(Element spawnPos, Goods goods)
    {
        foreach (var (type, amount) in goods.ByKind())
        {
            if (RewardCounters?.TargetOf(type) is null) continue;
            if (type != IconType.Xp) SetFlyObject(type, spawnPos, amount, GetProperFlyingObjectAmount((int)amount));
            else if (UserManager.Instance.ClubData is { } club)
                SetFlyObjectForXp(spawnPos, (float)club.ManagerXp / club.ManagerXpRange, club.ManagerLevel, GetProperFlyingObjectAmount(goods.Xp));
        }
    }

    /// <param name="rewardType">As the server names it.</param>
    public void SetFlyObject(string rewardType, Element spawner, int amount)
    {
        if (Enum.TryParse<InAppItemType>(rewardType, out var itemType) && itemType != InAppItemType.Faver)
            SetFlyObject(itemType, spawner, amount);
        else Log.Error($"UIManager: Unable to SetFlyObject() because of unsupported rewardType: {rewardType}");
    }

    /// <summary>Favour isn't counted in the top bar and doesn't fly.</summary>
    public void SetFlyObject(InAppItemType itemType, Element spawner, int amount)
    {
        if (itemType != InAppItemType.Faver) SetFlyObject(IconOf(itemType), spawner, amount);
    }

    public void SetFlyObjectForXp(Element spawner, float targetXpPercent, int targetLevel, int flyAmount)
    {
        if (flyAmount > 0 && Fly(IconType.Xp, spawner, flyAmount)) RewardCounters!.UpdateManagerLevel(targetXpPercent, targetLevel);
    }

    /// <param name="onFinishFlying">Runs when the icons have arrived.</param>
    public void SetFlyObjectForConstructionPlan(Element spawner, Element target, int amount, Action? onFinishFlying)
    {
        if (amount <= 0) return;
        FloatFly.SetType(IconType.ConstructionPlan);
        FloatFly.FlyToTarget(target, spawner, amount);
        Animate(FloatFlying.ArrivalSeconds, static _ => { }, end: onFinishFlying);
    }

    /// <returns>False where nobody counts this kind.</returns>
    private bool Fly(IconType type, Element spawner, int flyAmount)
    {
        if (RewardCounters?.TargetOf(type) is not { } target) return false;
        FloatFly.SetType(type);
        FloatFly.FlyToTarget(target, spawner, flyAmount);
        return true;
    }
}
