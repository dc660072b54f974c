using Quendrix.Game.Core;
using Quendrix.Game.Services;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Account;
using Quendrix.Model.Social;

namespace Quendrix.Game.Account;

/// <summary>Who the player is on Facebook. Whether his club is connected with it stands in <see cref="UserData.BindFBID"/>.</summary>
public sealed partial class FacebookHelper : Singleton<FacebookHelper>
{
    public bool IsLoggedIn => Person is not null;

    /// <summary>Null while the player isn't signed in.</summary>
    public SocialPerson? Person => GameServices.Instance.SocialLogin.Person;

    /// <param name="callback">Told whether the player is signed in now.</param>
    public void Login(Action<bool> callback) => GameServices.Instance.SocialLogin.SignIn(() =>
    {
        var page = IPageMenu.Current is { } menu ? menu.CurrentPage ?? "" : "registration";
        AnalyticManager.Instance.Report(AnalyticEventID.Login_to_Facebook, ("loginScreen", page));
        callback(IsLoggedIn);
    });

    public void Logout()
    {
        GameServices.Instance.SocialLogin.SignOut();
        AnalyticManager.Instance.Report(AnalyticEventID.Logout_of_Facebook);
    }
}
