using Quendrix.Engine.Layout;

namespace Quendrix.Game.Ui.Flights;

/// <summary>Shows what the club has, as the top bar does. Rewards fly there.</summary>
public interface IRewardCounters
{
    /// <summary>A match is being watched: what it has brought would tell how it ends.</summary>
    bool IsMatchOpen { set; }

    /// <summary>Where icons of this kind arrive; null for those that it doesn't count.</summary>
    Element? TargetOf(UIManager.IconType type);

    /// <summary>Say it when a reply brings a reward that will fly here: the counters show the old counts until it arrives.</summary>
    void StartUpdatingItemsAmount();

    /// <summary>Shows at once what the club has of it: for what was paid while a reward still flies.</summary>
    void Refresh(UIManager.IconType type);

    /// <summary>Raises a number step by step while icons arrive, which begins <see cref="FloatFlying.ArrivalSeconds"/> from now.</summary>
    void CountUp(UIManager.IconType type, decimal amount, int steps, bool isScaleAnimation);

    /// <summary>Fills the ring of the manager's level in the same way.</summary>
    void UpdateManagerLevel(float targetPercent, int targetLevel);
}
