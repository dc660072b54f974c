using System.Text.RegularExpressions;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Routines;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;

namespace Quendrix.Game.Home.TopBar;

/// <summary>Tells how long it is until the club's next match, as long as there is one ahead.</summary>
internal sealed partial class NextMatchClock : Row
{
    private readonly Label title = new() { Style = Lettering.Print with { Color = Ink.Mint, LineHeight = 0.9f } };
    private readonly Label time = new() { Style = Lettering.Strong with { Color = Ink.White, LineHeight = 0.9f }, TextAlign = Align.Center };
    private readonly Panel panel;
    private string widest = "";

    /// <param name="isPlain">Only the time, as a line below the page's name.</param>
    public NextMatchClock(bool isPlain = false)
    {
        title.Active = !isPlain;
        if (isPlain) time.Style = Lettering.Note with { Color = Ink.White, Weight = FontWeight.Bold };
        Add(panel = new Panel
        {
            Active = false, Height = isPlain ? float.NaN : 64, Radius = 32, Fill = isPlain ? default : Surface.Glass,
            Flow = new RowFlow { Spacing = isPlain ? 8 : 12, Padding = isPlain ? default : new Insets(18, 0, 24, 0) },
            Children =
            [
                new Image { Width = isPlain ? 22 : 28, Height = isPlain ? 22 : 28, SpriteName = "clock", Tint = Ink.Mint },
                new Column { Children = [title, time] },
            ],
        });
    }

    public static bool HasMatch => TimeLeft > TimeSpan.Zero;

    private static TimeSpan TimeLeft =>
        MatchDataManager.Instance.NearestMatch is { } match && match.ID != Guid.Empty ? match.Time - DataManager.Instance.ServerTime : TimeSpan.Zero;

    protected override void OnCreated() => LocalizationManager.Instance.OnLanguageChange += Show;

    protected override void OnDestroyed()
    {
        if (LocalizationManager.HasInstance) LocalizationManager.Instance.OnLanguageChange -= Show;
    }

    protected override void OnShown()
    {
        base.OnShown();
        Run(Tick());
    }

    private IEnumerator<Wait> Tick()
    {
        while (true)
        {
            Show();
            yield return Wait.Seconds(1 - DataManager.Instance.ServerTime.TimeOfDay.TotalSeconds % 1);
        }
    }

    private void Show()
    {
        panel.Active = HasMatch;
        if (!HasMatch) return;
        // Else it would contradict the home page, which tells of the next league match.
        title.Text = Localize(MatchDataManager.Instance.NearestMatch.LeagueType == CompetitiveType.AllianceLeague ? "next_alliance_match_in" : "next_match_in");
        var text = TimeLeft.Days > 0 ? TimeFormat.ToShowTime_dhm(TimeLeft) : $@"{TimeLeft:hh\:mm\:ss}";
        if (Digit().Replace(text, "0") is var zeros && zeros != widest) KeepRoom(widest = zeros);
        time.Text = text;
    }

    /// <summary>For the widest of the values to come, so that the clock redraws nothing but itself.</summary>
    private void KeepRoom(string value)
    {
        (time.Text, time.Size) = (value, new(float.NaN));
        time.Size = new(time.ContentWidth, time.ContentHeight(time.ContentWidth));
    }

    [GeneratedRegex("[0-9]")]
    private static partial Regex Digit();
}
