using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Fixtures.Older;

/// <summary>All who came to beat the club on its own ground, day by day. The latest come first.</summary>
public sealed class ChallengedMatchRecordPopup : BasePopup
{
    public ChallengedMatchRecordPopup(IEnumerable<MatchData> matches)
    {
        var days = matches.OrderByDescending(static match => match.Time).GroupBy(static match => TimeFormat.ToLocal(match.Time).Date).ToList();
        Frame = new PopupFrame(Localize("challenges"), width: 1240, height: 860)
        {
            Body =
            [
                days.Count == 0 ? new EmptyNote(Localize("no_challenges")) : new ScrollView
                {
                    Grow = 1, Content = new Column(16) { Children = [.. days.SelectMany(MakeDay)] },
                },
            ],
        };
    }

    private static IEnumerable<Element> MakeDay(IGrouping<DateTime, MatchData> day) =>
        [new Label { Text = day.Key.FormatToDateLocale(), Style = Lettering.Heading }, .. day.Select(static match => new ChallengedMatchRecordNode(match))];
}
