using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Routines;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Home.Blocks;

/// <summary>The day and the hour of a match, where the player lives; in the last hour the minutes that are left, then those that it lasts.</summary>
public sealed class MatchStart : Column
{
    private static readonly TimeSpan CountsFrom = TimeSpan.FromHours(1);

    private readonly DateTime time;
    private readonly Image icon = new() { Width = 26, Height = 26, Tint = Ink.Soft };
    private readonly Label day = new() { Style = Lettering.Body };
    private readonly Label hour = new() { Style = Lettering.Page with { Color = Ink.Dark }, SmallestSize = Lettering.Smallest };

    /// <param name="time">In UTC.</param>
    public MatchStart(DateTime time) : base(spacing: 8, horizontal: Align.Center)
    {
        this.time = time;
        Children = [new Row(8) { Children = [icon, day] }, hour];
    }

    private static DateTime Now => DataManager.Instance.ServerTime;

    protected override void OnShown()
    {
        base.OnShown();
        Run(Follow());
    }

    /// <summary>Rests until the text changes.</summary>
    private IEnumerator<Wait> Follow()
    {
        while (true)
        {
            var shown = Now;
            var next = shown + (time - shown > CountsFrom ? ShowTime() : ShowMinutes());
            // The clock may be set back.
            yield return Wait.Until(() => Now >= next || Now < shown);
        }
    }

    /// <returns>How long that is true.</returns>
    private TimeSpan ShowTime()
    {
        var (start, now) = (TimeFormat.ToLocal(time), TimeFormat.ToLocal(Now));
        icon.SpriteName = "calendar";
        day.Text = start.Date == now.Date ? Localize("today") : start.FormatToDateLocale();
        hour.Text = start.FormatToTimeLocale();
        return TimeSpan.FromTicks(Math.Min((start - CountsFrom - now).Ticks, (now.Date.AddDays(1) - now).Ticks));
    }

    /// <returns>How long that is true.</returns>
    private TimeSpan ShowMinutes()
    {
        var left = time - Now;
        var minutes = (int)Math.Ceiling(left.TotalMinutes) - 1;
        icon.SpriteName = "clock";
        day.Text = minutes < 0 ? Localize("being_played") : TimeFormat.ToLocal(time).FormatToTimeLocale();
        hour.Text = minutes switch
        {
            > 0 => Localize("mins_left", minutes),
            0 => Localize("mins_left", "<1"),
            -1 => Localize("mins_played", "<1"),
            _ => Localize("mins_played", -1 - minutes),
        };
        return left - TimeSpan.FromMinutes(minutes);
    }
}
