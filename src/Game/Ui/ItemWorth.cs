using Quendrix.Game.Core;
using Quendrix.Model.Rewards;
using Quendrix.Game.Ui.Style;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Ui;

/// <summary>What there is to compare money and packs with, in the club's own terms.</summary>
public static class ItemWorth
{
    public static string Describe(InAppItemType type)
    {
        var items = DataManager.Instance.InAppItemSettings;
        return Localize($"shop_worth_{type}", type switch
        {
            InAppItemType.Cash => IconType.Money.Format((decimal)DataManager.Instance.OwnBaseMoney * DataManager.Instance.BaseMoneyMatchReward),
            InAppItemType.MoralePack => $"{items.MoralePackEffectValue![0].Effect}",
            _ => $"{items.RestPackEffect}",
        });
    }
}
