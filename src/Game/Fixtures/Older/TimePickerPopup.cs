using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Scrolling;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Fixtures.Older;

/// <summary>Puts a match off for tokens. Two wheels choose among the times that both clubs have free.</summary>
public sealed class TimePickerPopup : BasePopup
{
    private const float ValueHeight = 72;
    private const int ShownValues = 5;

    private readonly MatchData match;
    private readonly MatchTimeRange range;
    private readonly Label dateText = new() { Style = Lettering.Score, TextAlign = Align.Center };
    private readonly ScrollRectSnap hourSnap;
    private readonly ScrollRectSnap minuteSnap;

    public TimePickerPopup(MatchData match, MatchTimeRange range)
    {
        (this.match, this.range) = (match, range);
        var hours = (int)(StartOfHour(range.Last) - StartOfHour(range.First)).TotalHours + 1;
        hourSnap = Wheel(Enumerable.Range(0, hours).Select(hour => $"{TimeFormat.ToLocal(range.First).AddHours(hour):HH}"));
        minuteSnap = Wheel(Enumerable.Range(0, 60).Select(static minute => $"{minute:00}"));
        Frame = new PopupFrame(Localize("put_off_match"), width: 760)
        {
            Subtitle = $"{match.HomeClub.Name} – {match.AwayClub.Name}",
            Body =
            [
                dateText,
                new Element
                {
                    Height = ShownValues * ValueHeight,
                    Children =
                    [
                        new Panel { Place = Place.Inside(new Insets(0, ShownValues / 2 * ValueHeight)), Fill = Surface.Selected, Radius = 16 },
                        new Row(vertical: Align.Stretch) { Place = Place.Fill, Children = [hourSnap, minuteSnap] },
                    ],
                },
            ],
            Foot =
            [
                new TextButton(Localize("cancel"), Dismiss) { Weight = ButtonWeight.Outlined }, new Gap(),
                new TextButton(Localize("put_off"), Confirm) { Cost = new Amount(UIManager.IconType.Token, GetTokenCost()) },
            ],
        };
        foreach (var wheel in new[] { hourSnap, minuteSnap }) wheel.OnPage.Add(_ => SetDateText());
        minuteSnap.SetPage(TimeFormat.ToLocal(range.First).Minute);
        SetDateText();
    }

    /// <summary>What the wheels say, or the nearest time that is free.</summary>
    public DateTime CurrentSelectedTime
    {
        get
        {
            var chosen = StartOfHour(range.First).AddHours(hourSnap.CurrentPage).AddMinutes(minuteSnap.CurrentPage);
            return chosen < range.First ? range.First : chosen > range.Last ? range.Last : chosen;
        }
    }

    private static int GetTokenCost() => DataManager.Instance.GameSettings.TokenCostForChangeMatchTime;

    /// <summary>Of the local time, which isn't that of UTC everywhere.</summary>
    private static DateTime StartOfHour(DateTime time) =>
        time.AddMinutes(-TimeFormat.ToLocal(time).Minute).AddSeconds(-time.Second).AddMilliseconds(-time.Millisecond);

    private static ScrollRectSnap Wheel(IEnumerable<string> values) => new()
    {
        Grow = 1, IsVertical = true, PageLength = ValueHeight, isSnapEnd = true,
        Pages = [.. values.Select(static value => new Label { Text = value, Style = Lettering.Title, TextAlign = Align.Center, VerticalAlign = Align.Center })],
    };

    private void SetDateText()
    {
        var time = TimeFormat.ToLocal(CurrentSelectedTime);
        dateText.Text = $"{TimeFormat.GetDay(time)} {TimeFormat.GetTime(time)}";
    }

    private void Confirm()
    {
        if (!Purse.CheckTokens(GetTokenCost())) return;
        var moved = match with { Time = CurrentSelectedTime };
        NetworkController.Instance.ChangeMatchTime(match.ID, moved.Time, UserManager.Instance.ClubData!.Competitives[match.LeagueType]).WithLoader().Then(_ =>
        {
            Dismiss();
            MatchDataManager.Instance.TakeMoved(moved);
            IPageMenu.Current?.ShowBackDropPopup(Localize("match_rescheduled"));
        });
    }
}
