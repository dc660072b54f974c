using Quendrix.Engine;
using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Model.Account;
using Quendrix.Model.Rewards;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Account;

partial class AuthenticationManager
{
    /// <summary>Set while this device logs in with Facebook.</summary>
    private const string FACEBOOK_ID_PREF_KEY = "FACEBOOK_ID";

    /// <summary>So begin the server's reasons that speak against the Facebook account, not against the device.</summary>
    private const string FacebookErrors = "error_facebook";

    private const string FacebookHasNoClub = "error_facebook_no_club";

    /// <summary>The start of the game doesn't wait longer for Facebook.</summary>
    private const double LongestSignIn = 10;

    private bool IsWithFacebook => Stage!.Services.Preferences.Has(FACEBOOK_ID_PREF_KEY);

    /// <summary>
    /// Signs in to Facebook and connects the club with it, for a reward the first time. Where another club is connected already,
    /// the player comes to that one. What happened is told to him.
    /// </summary>
    /// <param name="callback">Told whether this club is connected now.</param>
    /// <param name="newcomer">Runs in place of a message for who has no club yet. The one that he founds then is connected.</param>
    public void AddFacebookToAccount(Action<bool> callback, Action? newcomer = null) => FacebookHelper.Instance.Login(isSignedIn =>
    {
        if (isSignedIn)
        {
            Connect(callback, newcomer);
            return;
        }
        UIManager.inst?.ShowNotification(Localize("facebook_not_signed_in"));
        callback(false);
    });

    /// <summary>The club stays connected and this device keeps its own login; the game starts anew with it.</summary>
    public void LogoutFromFacebook()
    {
        ForgetFacebook();
        NetworkErrorPopup.Show("logout");
    }

    /// <summary>Once for each manager.</summary>
    public ServerCall<RewardReply> ClaimFacebookLoginReward() =>
        NetworkController.Instance.ClaimFacebookLoginReward().WithLoader().Then(reply =>
        {
            UserManager.Instance.UserData!.IsClaimFbLoginReward = true;
            UIManager.inst!.Interrupt(new ConnectFacebookCompletePopup(reply.Reward));
        });

    private void Connect(Action<bool> callback, Action? newcomer) =>
        NetworkController.Instance.Login(FacebookHelper.Instance.Person, UID).WithLoader()
            .Otherwise(error =>
            {
                if (error == FacebookHasNoClub && newcomer is not null)
                {
                    newcomer();
                    return;
                }
                ForgetFacebook();
                ServerError.Tell(error);
                callback(false);
            })
            .Then(reply =>
            {
                RememberFacebook();
                var user = reply[nameof(LoginReply.UserData)]!.ToObject<UserData>()!;
                if (user.ID != UserManager.Instance.UserData?.ID)
                {
                    EnterOther(reply);
                    return;
                }
                UserManager.Instance.UserData = user;
                if (user.IsClaimFbLoginReward) UIManager.inst!.ShowNotification(Localize("connected_to_facebook"));
                else ClaimFacebookLoginReward();
                AutoAddFacebookFriends();
                callback(true);
            });

    private void RememberFacebook() => Stage!.Services.Preferences.Set(FACEBOOK_ID_PREF_KEY, FacebookHelper.Instance.Person!.Id);

    internal void ForgetFacebook()
    {
        Stage!.Services.Preferences.Delete(FACEBOOK_ID_PREF_KEY);
        if (FacebookHelper.Instance.IsLoggedIn) FacebookHelper.Instance.Logout();
    }

    private IEnumerator<Wait> SignInToFacebook(Action then)
    {
        var isAnswered = false;
        var end = Stage!.GameSeconds + LongestSignIn;
        FacebookHelper.Instance.Login(_ => isAnswered = true);
        yield return Wait.Until(() => isAnswered || Stage.GameSeconds > end);
        if (!FacebookHelper.Instance.IsLoggedIn)
        {
            Log.Warning("AuthenticationManager: the sign-in to Facebook failed, so the device logs in by itself.");
            ForgetFacebook();
        }
        then();
    }
}
