using Quendrix.Engine;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;

namespace Quendrix.Game.Account;

partial class AuthenticationManager
{
    /// <summary>Whoever is the player's friend on Facebook is asked to be one here too. That happens once for each manager on a device.</summary>
    private void AutoAddFacebookFriends()
    {
        var (preferences, key) = (Stage!.Services.Preferences, $"{UserManager.Instance.UserData!.ID}|AutoAddFbFriends");
        if (!FacebookHelper.Instance.IsLoggedIn || preferences.Has(key)) return;
        GameServices.Instance.SocialLogin.FindFriends(friends =>
        {
            if (friends is null) Log.Info("AuthenticationManager: Facebook doesn't tell the player's friends. The next login asks again.");
            else if (friends.Count == 0) preferences.Set(key, "Done");
            else NetworkController.Instance.AddFacebookFriends(friends.Select(static friend => friend.Id)).Quietly().Then(_ => preferences.Set(key, "Done"));
        });
    }
}
