using Quendrix.Engine;
using Quendrix.Game.Core;

namespace Quendrix.Game.Notifications;

/// <summary>What is to be told when, and how it is kept for the next start.</summary>
partial class LocalNotificationManager
{
    private const int startNightTime = 22;
    private const int endNightTime = 8;

    private static Guid User => UserManager.Instance.UserData?.ID ?? Guid.Empty;

    private string FolderPath => Stage!.Services.DataFolder + "/Notification/";

    private string FullFilePath => FolderPath + "Notification.lnm";

    private static bool IsNightTimePeriod(DateTime time) => time.Hour is >= startNightTime or < endNightTime;

    private static DateTime GetPostponedDateTime(DateTime time) =>
        time.Date.AddDays(time.Hour >= startNightTime ? 1 : 0).AddHours(endNightTime);

    private void Plan(bool isLeaving = false)
    {
        var planned = new LocalNotificationMainSaveData { userID = User };
        foreach (var test in Coming.Where(static reminder => reminder.notifiedType == LocalNotificationType.TestMessage)) planned.Add(test);
        foreach (var reminder in reminders.Where(reminder => IsFor(reminder, isLeaving)))
            foreach (var occasion in Ask(reminder))
                if (FindTime(reminder, occasion) is { } time) planned.Add(ScheduledNotification.Of(reminder.Type, time, occasion));
        var isSame = planned.All.Count == saved.All.Count && planned.All.Zip(saved.All).All(static pair => pair.First.IsLike(pair.Second));
        if (isSame) return;
        saved = planned;
        Save();
    }

    private bool IsFor(Reminder reminder, bool isLeaving)
    {
        if (reminder.IsForWhoLeaves && !isLeaving || reminder.IsForNewcomers == TutorialManager.Instance.IsTutorialCompleted) return false;
        if (!reminder.IsForNewcomers && UserManager.Instance.ClubData is null) return false;
        return reminder.DayKey is not { } key || Stage!.Services.Preferences.GetText(key) != Today;
    }

    /// <summary>One that fails keeps nobody else from being heard.</summary>
    private static IReadOnlyList<Occasion> Ask(Reminder reminder)
    {
        try
        {
            return [.. reminder.FindOccasions()];
        }
        catch (Exception exception)
        {
            Log.Error($"{reminder.Type} can't be planned", exception);
            return [];
        }
    }

    private DateTime? FindTime(Reminder reminder, Occasion occasion)
    {
        if (occasion.Delay <= TimeSpan.Zero) return null;
        var time = Now + occasion.Delay;
        if (!IsNightTimePeriod(time)) return time;
        return reminder.CanWaitForMorning ? GetPostponedDateTime(time) : null;
    }

    private void Load()
    {
        saved = new LocalNotificationMainSaveData { userID = User };
        if (!SaveHelper.IsFileExist(FullFilePath)) return;
        if (SaveHelper.TryLoad(FullFilePath, out LocalNotificationMainSaveData? loaded) && loaded.userID == User && loaded.IsWhole)
            saved = loaded;
        else
        {
            Log.Warning("LocalNotificationManager: the save file is damaged or another user's, and is deleted.");
            SaveHelper.TryDelete(FullFilePath);
        }
    }

    private void Save()
    {
        if (!saved.IsEmpty) SaveHelper.TrySave(FolderPath, FullFilePath, saved);
        else if (SaveHelper.IsFileExist(FullFilePath)) SaveHelper.TryDelete(FullFilePath);
    }
}
