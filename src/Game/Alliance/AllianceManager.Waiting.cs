using Quendrix.Engine.Nodes;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Alliance;

/// <summary>
/// Whoever was away learns what has become of him, whatever page is on the screen. Nobody tells a club that waits that it was let in, or
/// wasn't: so it goes on looking.
/// </summary>
partial class AllianceManager : IEachFrame
{
    private static readonly TimeSpan BetweenLooks = TimeSpan.FromSeconds(30);

    private DateTime lastLook;

    public void EachFrame(float seconds)
    {
        if (IPageMenu.Current is null || UserManager.Instance.ClubData is not { } club || !TutorialManager.Instance.IsTutorialCompleted) return;
        var now = DataManager.Instance.ServerTime;
        if (lastLook != default && !club.IsPendingRequestJoinAlliance || now < lastLook + BetweenLooks) return;
        lastLook = now;
        CheckMembership();
    }
}
