using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Tutorial;
using Quendrix.Game.Ui.Popups;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Account;

/// <summary>Logs this device in, or founds a club for it, and fills the model with what the server answers.</summary>
public sealed class AuthenticationManager : Singleton<AuthenticationManager>
{
    private const string NoAccount = "error_no_account";

    private static readonly string[] Needed = [NetworkKeys.userData, NetworkKeys.clubData, NetworkKeys.squadData];

    private string UID => Stage!.Services.Desktop.DeviceId;

    /// <param name="callback">Told whether the device has a club. Any other trouble ends in a restart instead.</param>
    public void Authenticate(Action<bool> callback) =>
        NetworkController.Instance.Login(UserManager.Instance.FacebookID, UID)
            .Otherwise(reply =>
            {
                if (reply.Error == NoAccount) callback(false);
                else if (reply.Error != ServerError.ConnectionLost) NetworkErrorPopup.Show("lost_connection", errorCode: 1002);
            })
            .Then(Needed, reply => DataMapping(reply, callback));

    /// <param name="callback">Told whether there is a club now.</param>
    public void AutoRegister(string managerName, Action<bool> callback) =>
        NetworkController.Instance.AutoRegister(UID, managerName, TutorialManager.Instance.SkipTutorial, mentorClubID: Guid.Empty)
            .Otherwise(_ => callback(false))
            .Then(Needed, reply => DataMapping(reply, callback));

    private static void DataMapping(Reply reply, Action<bool> callback)
    {
        var login = reply.Values.ToObject<LoginReply>()!;
        DataManager.Instance.Load(login);
        var user = UserManager.Instance;
        user.UserData = login.UserData;
        user.ClubData = login.ClubData;
        user.SquadData = login.CricketSquadData;
        user.AllianceCompactInfo = login.AllianceNotificationInfo;
        user.SpecialTransferPlayers = login.SpecialTransferPlayers;
        user.StartSquadUpdateTimer();
        user.StartCheckFacilityRewardTimer();
        callback(true);
    }
}
