using Newtonsoft.Json.Linq;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui.Popups;
using Quendrix.Model.Nations;

namespace Quendrix.Game.Account;

/// <summary>Logs this device in, founds a club for it, or brings one to it from another device.</summary>
public sealed partial class AuthenticationManager : Singleton<AuthenticationManager>
{
    private const string NoAccount = "error_no_account";

    /// <summary>Empty for who came without an invitation.</summary>
    private Guid MentorClubID =>
        Guid.TryParse(Stage!.Services.Preferences.GetText(Invitation.mentorClubIDKey), out var id) ? id : Guid.Empty;

    private string UID => Stage!.Services.Desktop.DeviceId;

    /// <param name="callback">Told whether the device has a club. Any other trouble ends in a restart instead.</param>
    public void Authenticate(Action<bool> callback)
    {
        // The device alone has the club that may just have come to it.
        if (IsWithFacebook && !NewRecoveryWord.IsAwaited) Run(SignInToFacebook(then: () => Login(callback)));
        else Login(callback);
    }

    /// <param name="founded">Runs once there is a club.</param>
    /// <param name="failed">Told why there is none.</param>
    public void AutoRegister(string managerName, bool skipTutorial, Action founded, Action<string> failed) =>
        NetworkController.Instance.AutoRegister(UID, managerName, skipTutorial, MentorClubID, WonPrizes.Names)
            .Otherwise(failed)
            .Then(reply => EnterNewClub(reply, _ => founded()));

    /// <summary>Founds a club as the manager has described it. What speaks against it is told to him.</summary>
    public ServerCall<JObject> Register(UserGuestData guest)
    {
        guest.Nation = NationUtil.FindTeam(guest.Nation);
        return NetworkController.Instance.Register(FacebookHelper.Instance.Person, UID, guest.Name, guest.ClubName, guest.City, $"{guest.ClubName}'s Stadium",
            guest.Nation, guest.Country, skipTutorial: false)
            .WithLoader()
            .Then(reply =>
            {
                if (FacebookHelper.Instance.IsLoggedIn) RememberFacebook();
                EnterNewClub(reply, static _ =>
                {
                    TutorialManager.Instance.UpdateCheckPoint(TutorialManager.registrationDoneCheckpointKey);
                    LoadSceneManager.LoadScene(LoadSceneManager.LOADINGASSETS);
                });
            });
    }

    /// <summary>Brings a club to this device, which then leaves the one that it had.</summary>
    /// <param name="refused">Told why it stays where it is.</param>
    public ServerCall<JObject> RecoverAccount(string clubName, string managerName, string recoveryWord, Action<string>? refused = null)
    {
        NewRecoveryWord.Await(clubName);
        return NetworkController.Instance.RecoverAccount(clubName, managerName, UID, recoveryWord)
            .Otherwise(error =>
            {
                if (error != ServerError.ConnectionLost) NewRecoveryWord.Forget();
                refused?.Invoke(error);
            })
            .Then(reply =>
            {
                NewRecoveryWord.Await((string)reply["ClubData"]!["Name"]!);
                ForgetFacebook();
                EnterOther(reply);
            });
    }

    private void Login(Action<bool> callback) =>
        NetworkController.Instance.Login(FacebookHelper.Instance.Person, UID)
            .Otherwise(error =>
            {
                if (error.StartsWith(FacebookErrors, StringComparison.Ordinal))
                {
                    ForgetFacebook();
                    Login(callback);
                }
                else if (error == NoAccount && IsWithFacebook && NewRecoveryWord.IsAwaited)
                {
                    NewRecoveryWord.Forget();
                    Authenticate(callback);
                }
                else if (error == NoAccount) callback(false);
                else ServerError.TellAtStart(error, "startup_error");
            })
            .Then(reply => DataMapping(reply, callback));

    private void EnterNewClub(JObject reply, Action<bool> callback)
    {
        ReportRegistration();
        DataMapping(reply, callback);
    }

    /// <summary>A running game is full of the club that it began with, so another one needs a new start.</summary>
    private void EnterOther(JObject reply)
    {
        if (UserManager.Instance.IsLogin) NetworkErrorPopup.Show("other_account");
        else DataMapping(reply, _ => LoadSceneManager.LoadScene(LoadSceneManager.LOADINGASSETS));
    }
}
