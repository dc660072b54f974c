using Quendrix.Engine.Layout;
using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Fixtures;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Home.TopBar;

/// <summary>Tells how long it is until the club's next match, as long as there is one ahead.</summary>
internal sealed class NextMatchClock : Row
{
    private readonly Pill pill = new("clock") { Active = false };

    public NextMatchClock() : base(padding: new Insets(10, 0, 0, 0)) => Add(pill);

    /// <summary>Only the time, for want of room.</summary>
    public bool IsShort
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            pill.Width = float.NaN;
            Show();
        }
    }

    private static TimeSpan TimeLeft =>
        MatchDataManager.Instance.NextMatch is { } match && match.ID != Guid.Empty ? match.Time - DataManager.Instance.ServerTime : TimeSpan.Zero;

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
        pill.Value = left.Days > 0 ? TimeFormat.ToShowTime_dhm(left) : $@"{left:hh\:mm\:ss}";
        // Digits differ in width, and the pill shouldn't twitch with each second.
        pill.Width = float.IsNaN(pill.Width) ? pill.ContentWidth : Math.Max(pill.Width, pill.ContentWidth);
    }
}
