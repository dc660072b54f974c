using Quendrix.Engine.Routines;
using Quendrix.Game.Account;
using Quendrix.Game.Ui;

namespace Quendrix.Game.Core;

partial class UserManager
{
    private bool hasStartedLoginGameRewards;

    /// <summary>Called by the home page once the tutorial is completed. Only the first call in a run does anything.</summary>
    public void StartLoginGameRewards()
    {
        if (hasStartedLoginGameRewards) return;
        hasStartedLoginGameRewards = true;
        Run(ShowLoginRewards());
    }

    /// <summary>What waits for the player, one after the other. A feature with something to give adds its step.</summary>
    private IEnumerator<Wait> ShowLoginRewards()
    {
        yield return Wait.For(Run(WaitForFreeScreen()));
        yield return Wait.For(Run(FacebookHelper.Instance.ShowFacebookLoginPopup()));
    }

    /// <summary>Nobody is interrupted by a popup that he didn't ask for.</summary>
    private static IEnumerator<Wait> WaitForFreeScreen()
    {
        while (UIManager.inst is not { IsSafeToSpawnExternalPopup: true }) yield return Wait.Seconds(0.5);
    }
}
