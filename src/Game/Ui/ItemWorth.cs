using Quendrix.Game.Core;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Ui;

/// <summary>What a pack does for a player.</summary>
public static class ItemWorth
{
    public static string Describe(InAppItemType pack)
    {
        var items = DataManager.Instance.InAppItemSettings;
        return Localize($"shop_worth_{pack}", pack switch
        {
            InAppItemType.HealthPack => items.GetRequiredHealthPackForInjury(1),
            InAppItemType.MoralePack => items.MoralePackEffectValue![0].Effect,
            _ => items.RestPackEffect,
        });
    }
}
