using Quendrix.Engine.Routines;
using Quendrix.Game.Core;

namespace Quendrix.Game.Shops;

/// <summary>What the makers of the game give to all managers.</summary>
internal sealed class CompensationLoginReward : ILoginReward
{
    public int Order => 10;

    public LoginOccasion Occasion => LoginOccasion.Greeting;

    public IEnumerator<Wait> Offer() => CompensationManager.Instance.StartCompensationProcess();
}
