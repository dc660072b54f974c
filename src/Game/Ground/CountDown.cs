using System.Globalization;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Ground.Scene;
using Quendrix.Game.Net;
using Quendrix.Game.Notifications;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Game.Videos;
using Quendrix.Model.Account;
using Quendrix.Model.Club;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Ground;
using Quendrix.Model.Strings;
using Quendrix.Model.Wire;
using SkiaSharp;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Ground;

/// <summary>How long something still takes, as a clock.</summary>
internal static class CountDown
{
    /// <summary>Only the parts that there are, as in "1d 12h".</summary>
    public static string Describe(TimeSpan time)
    {
        (string Unit, int Count)[] parts = [("duration_days", time.Days), ("duration_hours", time.Hours), ("duration_minutes", time.Minutes)];
        return string.Join(' ', parts.Where(static part => part.Count > 0).Select(static part => Localize(part.Unit, part.Count)));
    }

    /// <summary>Never less than nothing.</summary>
    public static string Write(TimeSpan left)
    {
        if (left < TimeSpan.Zero) left = TimeSpan.Zero;
        var clock = left.ToString(@"hh\:mm\:ss", CultureInfo.InvariantCulture);
        return left.Days > 0 ? $"{Localize("duration_days", left.Days)} {clock}" : clock;
    }
}
