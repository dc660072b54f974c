using Quendrix.Engine;
using Quendrix.Game.Services;

namespace Quendrix.Game.Startup;

/// <summary>Remembers who invited a new player, for the registration and the rewards.</summary>
partial class DownloadingAssetController
{
    private const string referralDataKey = "ReferralData";
    private const string referralServiceOnText = "On";

    private static readonly string[] Rewards = ["Gold", "HealthPack", "MoralePack", "Cash", "RestPack"];

    private void ProcessReferralService(string referralSwitch)
    {
        if (referralSwitch == referralServiceOnText)
            GameServices.Instance.InvitationLinks.FindInvitation(OnGetReferralData, static message =>
                Log.Error($"DownloadingAssetController: Failed to retrieve referral data, error: {message}"));
        else if (referralSwitch.Length > 0) Log.Info("DownloadingAssetController: the sheet turns invitations off");
        else Log.Warning("DownloadingAssetController: the sheet doesn't say whether there are invitations");
    }

    private void OnGetReferralData(Invitation? referralData)
    {
        if (referralData is null) Log.Info("DownloadingAssetController: No referral data found");
        else if (referralData.IsReinstall)
            Log.Warning("DownloadingAssetController: referralData.IsReinstall is true. The referralData will be discarded.");
        else if (referralData.Token.Length == 0)
            Log.Warning("DownloadingAssetController: there is referralData but the token is empty. The data will be discarded.");
        else Remember(referralData);
    }

    private void Remember(Invitation invitation)
    {
        var preferences = Stage!.Services.Preferences;
        if (invitation.Parameters.TryGetValue(Invitation.mentorClubIDKey, out var mentor))
            preferences.Set(Invitation.mentorClubIDKey, mentor);
        var rewards = Rewards.Select(reward => invitation.Parameters.GetValueOrDefault(reward, "0"));
        preferences.Set(referralDataKey, string.Join('|', rewards.Prepend(invitation.Token)));
    }
}
