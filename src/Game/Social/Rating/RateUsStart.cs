using Quendrix.Engine.Routines;
using Quendrix.Game.Core;

namespace Quendrix.Game.Social.Rating;

/// <summary>Has nothing to offer, but begins to wait for successes with the login.</summary>
internal sealed class RateUsStart : ILoginReward
{
    public int Order => 90;

    public IEnumerator<Wait> Offer() => RateUs.Instance.Begin();
}
