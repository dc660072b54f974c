using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;

namespace Quendrix.Game.Home;

/// <summary>Offers what waits for the player, once in a run of the game.</summary>
internal sealed class LoginRewards : Singleton<LoginRewards>
{
    private bool hasStarted;

    /// <summary>Called by the home page once the tutorial is completed. Only the first call does anything.</summary>
    public void Start()
    {
        if (hasStarted) return;
        hasStarted = true;
        Run(OfferAll());
    }

    private IEnumerator<Wait> OfferAll()
    {
        foreach (var reward in Implementations<ILoginReward>.MakeAll().OrderBy(static reward => reward.Order))
        {
            // Nobody is interrupted by a popup that he didn't ask for.
            while (UIManager.inst is not { IsSafeToSpawnExternalPopup: true }) yield return Wait.Seconds(0.5);
            yield return Wait.For(Run(reward.Offer()));
        }
    }
}
