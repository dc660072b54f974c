using Quendrix.Engine;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Account;

partial class FacebookHelper
{
    /// <summary>Shows a moment of the game to the player's friends. A <see cref="ShareButton"/> does it.</summary>
    /// <param name="shareId">See <see cref="FacebookShareId"/>.</param>
    public void ShareLink(string shareId)
    {
        if (!IsLoggedIn) Log.Error("FacebookHelper: not loggedin but trying to share link.");
        else if (shareId.Length == 0) Log.Error("FacebookHelper: shareId is null or empty.");
        else GameServices.Instance.SocialLogin.Share(shareId, () => Report(shareId));
    }

    /// <summary>Something for developers to try it with. It is neither counted nor rewarded.</summary>
    public void ShareLinkSample(Action shared) => GameServices.Instance.SocialLogin.Share(FacebookShareId.Sample, shared);

    private static void Report(string shareId) => NetworkController.Instance.AddTotalFbShare().Quietly().Then(reply =>
        AnalyticManager.Instance.Report(AnalyticEventID.Use_Facebook_Sharing, ("fbshareTrigger", FacebookShareId.GetShareNameById(shareId)),
            ("screenVisit", IPageMenu.Current?.CurrentPage), ("totalSharing", reply.TotalFbShare)));
}
