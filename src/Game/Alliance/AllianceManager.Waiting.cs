using Quendrix.Engine.Nodes;
using Quendrix.Game.Core;

namespace Quendrix.Game.Alliance;

/// <summary>
/// Nobody tells a club that it was let in, or wasn't. So it looks by itself while it waits, whatever page is on the screen.
/// </summary>
partial class AllianceManager : IEachFrame
{
    private static readonly TimeSpan BetweenLooks = TimeSpan.FromSeconds(30);

    private DateTime lastLook;

    public void EachFrame(float seconds)
    {
        var now = DataManager.Instance.ServerTime;
        if (UserManager.Instance.ClubData?.IsPendingRequestJoinAlliance != true || now < lastLook + BetweenLooks) return;
        lastLook = now;
        CheckMembership();
    }
}
