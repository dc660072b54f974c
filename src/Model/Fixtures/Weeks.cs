namespace Quendrix.Model.Fixtures;

public static class Weeks
{
    /// <summary>The midnight at which the week of a moment began.</summary>
    public static DateTime GetMonday(DateTime time) => time.Date.AddDays(-((int)time.DayOfWeek + 6) % 7);
}
