using Quendrix.Engine.Layout;
using Quendrix.Engine.Routines;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Ui.Rewards;

/// <summary>
/// Lets the kinds of a reward rise from a place, one after the other: <c>yield return Wait.For(Run(CupRewardPop.Play(emblem,
/// reward)));</c>
/// </summary>
public static class CupRewardPop
{
    public static IEnumerator<Wait> Play(Element place, Goods reward)
    {
        foreach (var (type, amount) in reward.ByKind())
            yield return Wait.Seconds(UIManager.inst!.FloatPop.SpawnFromObject(place, type, number: type.Format(amount)));
    }
}
