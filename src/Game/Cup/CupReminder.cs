using Quendrix.Engine;
using Quendrix.Game.Core;
using Quendrix.Game.Notifications;

namespace Quendrix.Game.Cup;

/// <summary>Somebody has left without a cup match today.</summary>
internal sealed class CupReminder : Reminder
{
    private const string LastPlayed = "cupLatestPlayedDate";
    private const string LastPlayer = "cupLatestPlayedUserId";

    public override LocalNotificationType Type => LocalNotificationType.CupQuitWithoutPlayToday;

    public override string Page => Ui.Pages.Page.Cup;

    public override bool IsForWhoLeaves => true;

    public override string DayKey => "cupQuitBeforePlayedNotifiedDate";

    private static string User => $"{UserManager.Instance.UserData!.ID}";

    private static string Today => DateTimeHelper.ConvertToString(Stage.Current.Time.GetLocalNow().Date);

    public static void InformPlayCupToday()
    {
        var preferences = Stage.Current.Services.Preferences;
        preferences.Set(LastPlayed, Today);
        preferences.Set(LastPlayer, User);
    }

    public override IEnumerable<Occasion> FindOccasions()
    {
        var preferences = Stage.Current.Services.Preferences;
        if (preferences.GetText(LastPlayer) == User && preferences.GetText(LastPlayed) == Today) yield break;
        yield return new Occasion(TimeSpan.FromMinutes(10), Localize("cup_quit_before_play_message"), Localize("cup_quit_before_play_title"));
    }
}
