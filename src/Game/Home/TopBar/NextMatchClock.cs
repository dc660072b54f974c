using System.Text.RegularExpressions;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Home.TopBar;

/// <summary>Tells how long it is until the club's next match, as long as there is one ahead.</summary>
internal sealed partial class NextMatchClock : Row
{
    private readonly Pill pill = new("clock") { Active = false };
    private string widest = "";

    public NextMatchClock() : base(padding: new Insets(10, 0, 0, 0)) => Add(pill);

    /// <summary>Only the time, for want of room.</summary>
    public bool IsShort
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    private static TimeSpan TimeLeft =>
        MatchDataManager.Instance.NextMatch is { } match && match.ID != Guid.Empty ? match.Time - DataManager.Instance.ServerTime : TimeSpan.Zero;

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
        var left = TimeLeft;
        pill.Active = left > TimeSpan.Zero;
        if (!pill.Active) return;
        pill.Text = IsShort ? "" : Localize("next_match_in");
        var time = left.Days > 0 ? TimeFormat.ToShowTime_dhm(left) : $@"{left:hh\:mm\:ss}";
        if (Digit().Replace(time, "0") is var zeros && zeros != widest) pill.WidestValue = widest = zeros;
        pill.Value = time;
    }

    [GeneratedRegex("[0-9]")]
    private static partial Regex Digit();
}
