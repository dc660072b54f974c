using Quendrix.Model.Rewards;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Ui.Style;

public static class GoodsExtensions
{
    /// <summary>What there is of each kind, in the order in which rewards are shown.</summary>
    public static IEnumerable<(IconType Type, decimal Amount)> ByKind(this Goods goods) => new (IconType Type, decimal Amount)[]
    {
        (IconType.Xp, goods.Xp), (IconType.Token, goods.Tokens), (IconType.Money, goods.Cash), (IconType.Rest, goods.RestPacks),
        (IconType.Health, goods.HealthPacks),
        (IconType.Morale, goods.MoralePacks), (IconType.ConstructionPlan, goods.ConstructionPlans), (IconType.Fund, goods.Fund),
    }.Where(static kind => kind.Amount > 0);
}
