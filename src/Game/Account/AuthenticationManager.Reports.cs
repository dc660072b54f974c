using Quendrix.Engine;
using Quendrix.Game.Core;
using Quendrix.Game.Services;

namespace Quendrix.Game.Account;

partial class AuthenticationManager
{
    private const string playerPerfLogInCountNumKey = "LogInCountNum";
    private const string playerPerfLogInCountDateKey = "LogInCountDate";

    /// <summary>Counts the days on which somebody has logged in here.</summary>
    /// <returns>Zero when this day was counted before.</returns>
    public int GetLogInCount()
    {
        var (preferences, now) = (Stage!.Services.Preferences, Stage.Time.GetLocalNow().DateTime);
        var count = preferences.GetNumber(playerPerfLogInCountNumKey);
        if (count > 0 && DateTimeHelper.TryParse(preferences.GetText(playerPerfLogInCountDateKey), out var last) && now < last.Date.AddDays(1)) return 0;
        preferences.Set(playerPerfLogInCountNumKey, ++count);
        preferences.Set(playerPerfLogInCountDateKey, DateTimeHelper.ConvertToString(now));
        return count;
    }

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
        if (GetLogInCount() is > 0 and var days) Log.Info($"AuthenticationManager: the {days}. day with a login");
        var key = $"LastLoginDate|{UserManager.Instance.UserData!.ID}";
        var day = DateTimeHelper.ConvertToString(Stage!.Time.GetLocalNow().Date);
        if (Stage.Services.Preferences.GetText(key) == day) return;
        Stage.Services.Preferences.Set(key, day);
        AnalyticManager.Instance.Report(AnalyticEventID.OpenGameEachDay);
    }
}
