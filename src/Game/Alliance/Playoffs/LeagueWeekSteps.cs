using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Alliance.Playoffs;

/// <summary>What happens on which days of the week, and where it stands.</summary>
internal sealed class LeagueWeekSteps : Row
{
    public LeagueWeekSteps(AllianceLeagueStatus current) : base(12, vertical: Align.Stretch)
    {
        Height = 72;
        Children =
        [
            .. Enum.GetValues<AllianceLeagueStatus>().Skip(1).Select(period => new Panel
            {
                Width = 0, Grow = 1, Radius = 14, Fill = period == current ? Surface.Head : Surface.Glass, Opacity = period < current ? 0.6f : 1,
                Flow = new ColumnFlow { Padding = new Insets(18, 6), Vertical = Align.Center },
                Children =
                [
                    new Label { Text = Localize($"al_week_days_{(int)period}"), Style = Lettering.Print with { Color = period == current ? Ink.Soft : Ink.Mint }, SmallestSize = 16 },
                    new Label { Text = Localize($"al_week_{(int)period}"), Style = Lettering.Strong with { Size = 23, Color = period == current ? Ink.Green : Ink.White }, SmallestSize = Lettering.Smallest },
                ],
            }),
        ];
    }
}
