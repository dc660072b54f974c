using Quendrix.Engine.Routines;
using Quendrix.Game.Core;

namespace Quendrix.Game.Social.Rating;

/// <summary>
/// Has nothing to offer, but begins to wait for successes: the first may be the season's prize, after the login. Nobody waits for
/// the sheet.
/// </summary>
internal sealed class RateUsStart : ILoginReward
{
    public int Order => 0;

    public IEnumerator<Wait> Offer()
    {
        RateUsPopupUtil.Instance.Run(RateUsPopupUtil.Instance.Begin());
        yield break;
    }
}
