using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;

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
        var left = Implementations<ILoginReward>.MakeAll().OrderBy(static reward => reward.Order).ToList();
        while (left.Count > 0)
        {
            if (left.Find(MayCome) is { } next)
            {
                left.Remove(next);
                yield return Wait.For(Run(next.Offer()));
            }
            else yield return Wait.Seconds(0.5);
        }
    }

    private static bool MayCome(ILoginReward reward) => UIManager.inst is { } popups && reward.Occasion switch
    {
        LoginOccasion.Greeting => popups.MayGreet,
        LoginOccasion.Return => popups.IsGoodMoment(Page.Home),
        LoginOccasion.Unseen => true,
        _ => popups.IsSafeToSpawnExternalPopup,
    };
}
