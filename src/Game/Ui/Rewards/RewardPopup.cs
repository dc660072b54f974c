using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Popups;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Ui.Rewards;

/// <summary>
/// Shows what the manager has got. The server has added it already, and the game knows the new amounts: the top bar goes on showing the old
/// ones until the popup closes, however that comes. Then the reward flies there and is counted, once.
/// </summary>
public abstract class RewardPopup : BasePopup
{
    /// <summary>Nobody tells him again what he has got it for.</summary>
    protected internal override bool HoldsWork => true;

    protected Goods Reward { get; init; }

    /// <summary>From where it flies.</summary>
    protected Element Source { get; init; } = null!;

    private bool isHandedOver;

    /// <summary>Runs when the popup begins to close.</summary>
    public Action? Closed { get; set; }

    public override void Deactivate()
    {
        if (IsOpen)
        {
            HandOver();
            Closed?.Invoke();
        }
        base.Deactivate();
    }

    /// <summary>Lets the reward fly sooner.</summary>
    protected void HandOver()
    {
        if (isHandedOver) return;
        isHandedOver = true;
        UIManager.inst!.SetFlyObjects(Source, Reward);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        UIManager.inst!.RewardCounters?.StartUpdatingItemsAmount();
    }
}
