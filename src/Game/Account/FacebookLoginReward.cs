using Quendrix.Engine.Routines;
using Quendrix.Game.Core;

namespace Quendrix.Game.Account;

/// <summary>
/// The reward for a club that is connected with Facebook, or the invitation to connect it. A manager who has just founded his club has better things
/// to look at.
/// </summary>
internal sealed class FacebookLoginReward : ILoginReward
{
    public int Order => 30;

    public LoginOccasion Occasion => LoginOccasion.Return;

    public IEnumerator<Wait> Offer()
    {
        var user = UserManager.Instance.UserData!;
        var isFirstDay = user.JoinDate.Date >= DataManager.Instance.ServerTime.Date;
        if (user.BindFBID || !isFirstDay)
            yield return Wait.For(FacebookHelper.Instance.Run(FacebookHelper.Instance.ShowFacebookLoginPopup()));
    }
}
