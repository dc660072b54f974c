using Quendrix.Engine.Layout;
using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Model.Cup;

namespace Quendrix.Game.Cup.Prizes;

/// <summary>Tells the manager one by one how cups ended that he played in, once he does nothing else.</summary>
internal sealed class CupResults : Element
{
    private readonly HashSet<Guid> told = [];

    public CupResults() => Place = Place.Fill;

    public bool IsOffering { get; private set; }

    public void Offer(List<UnclaimedCupReward> results)
    {
        var now = DataManager.Instance.ServerTime;
        var waiting = results.FindAll(result => result.ClaimTime <= now && !told.Contains(result.RewardId));
        if (!IsOffering && waiting.Count > 0) Run(ShowAll(waiting));
    }

    protected override void OnHidden()
    {
        IsOffering = false;
        base.OnHidden();
    }

    private IEnumerator<Wait> ShowAll(List<UnclaimedCupReward> results)
    {
        IsOffering = true;
        foreach (var result in results)
        {
            // Within the second he may have begun something, as the next match.
            do
            {
                yield return Wait.Until(static () => UIManager.inst!.IsSafeToSpawnPopupOrNot);
                yield return Wait.Seconds(1);
            }
            while (!UIManager.inst!.IsSafeToSpawnPopupOrNot);
            told.Add(result.RewardId);
            UIManager.inst.Interrupt(new CupResultPopup(result, () => Claim(result)));
            yield return Wait.While(static () => UIManager.inst!.HasActivePopup);
        }
        IsOffering = false;
    }

    private void Claim(UnclaimedCupReward result) => NetworkController.Instance.ClaimCupReward(result.RewardId).Then(_ =>
    {
        UIManager.inst!.RewardCounters?.StartUpdatingItemsAmount();
        UIManager.inst.SetFlyObjects(this, result.Tokens, result.Cash, result.HealthCards, result.MoraleCards, result.EnergyCards);
    });
}
