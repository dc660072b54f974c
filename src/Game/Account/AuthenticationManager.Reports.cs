using Quendrix.Game.Core;
using Quendrix.Game.Services;

namespace Quendrix.Game.Account;

partial class AuthenticationManager
{
    private static void ReportRegistration()
    {
        var analytics = AnalyticManager.Instance;
        var isFacebook = FacebookHelper.Instance.IsLoggedIn;
        var method = ("registerMethod", isFacebook ? "Facebook" : "Guest");
        if (analytics.IsFirstLaunch) analytics.Report(AnalyticEventID.First_11_FinishRegistration, method);
        else
            analytics.Report(AnalyticEventID.NotFirst_11_FinishRegistration, method, ("hoursFromFirstLaunch", analytics.HoursFromFirstLaunch));
        analytics.Report(AnalyticEventID.RegistrationComplete);
        analytics.Report(isFacebook ? AnalyticEventID.NewRegisteredFacebook : AnalyticEventID.NewRegisteredGuest);
    }

    private void ReportLogin()
    {
        AnalyticManager.Instance.Report(AnalyticEventID.Log_In);
        var key = $"LastLoginDate|{UserManager.Instance.UserData!.ID}";
        var day = DateTimeHelper.ConvertToString(Stage!.Time.GetLocalNow().Date);
        if (Stage.Services.Preferences.GetText(key) == day) return;
        Stage.Services.Preferences.Set(key, day);
        AnalyticManager.Instance.Report(AnalyticEventID.OpenGameEachDay);
    }
}
