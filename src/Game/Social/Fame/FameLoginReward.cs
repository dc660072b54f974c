using Quendrix.Engine.Routines;
using Quendrix.Game.Core;

namespace Quendrix.Game.Social.Fame;

/// <summary>From the login on, the manager hears how famous his club becomes; also of what has happened meanwhile.</summary>
internal sealed class FameLoginReward : ILoginReward
{
    public int Order => 60;

    public IEnumerator<Wait> Offer()
    {
        ClubTierRecorder.Instance.Begin();
        yield break;
    }
}
