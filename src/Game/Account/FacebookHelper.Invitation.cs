using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Account;

partial class FacebookHelper
{
    /// <summary>Holds the id of the manager who doesn't want to be invited again.</summary>
    public const string FACEBOOK_POPUP_REMINDER = "FACEBOOK_POPUP_REMINDER";

    private const string Sheet = "FacebookRewardConfig";

    /// <summary>Once after the login: pays a reward that is still due, or invites a manager whose club isn't connected.</summary>
    public IEnumerator<Wait> ShowFacebookLoginPopup()
    {
        var user = UserManager.Instance.UserData!;
        if (user.BindFBID)
        {
            if (!user.IsClaimFbLoginReward) AuthenticationManager.Instance.ClaimFacebookLoginReward();
            yield break;
        }
        // The reward is paid once, and nothing else would be promised.
        if (user.IsClaimFbLoginReward || Stage!.Services.Preferences.GetText(FACEBOOK_POPUP_REMINDER) == user.ID.ToString()) yield break;

        var request = RequestCsvContainer.Published(Sheet);
        request.RequestCsvText();
        yield return Wait.Until(() => request.IsFinished);
        if (RewardSheet.Read(request.CsvText) is not { Count: > 0 } reward) yield break;
        // Something else may have come while the sheet was on its way.
        yield return Wait.Until(static () => UIManager.inst is { MayGreet: true });
        UIManager.inst!.Interrupt(new ConnectToFaceBookPopup(reward));
    }
}
