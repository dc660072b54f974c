using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Hints;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Alliance.Playoffs;

/// <summary>What happens on which days of the week, and where it stands.</summary>
internal sealed class LeagueWeekSteps : Row
{
    public LeagueWeekSteps(AllianceLeagueStatus current) : base(12, vertical: Align.Stretch)
    {
        Height = 72;
        Children = [.. Enum.GetValues<AllianceLeagueStatus>().Skip(1).Select(period => new Step(period, current))];
    }

    /// <summary>Tells whoever rests on it what there is to do.</summary>
    private sealed class Step : Panel, IExplained
    {
        private readonly AllianceLeagueStatus period;

        public Step(AllianceLeagueStatus period, AllianceLeagueStatus current)
        {
            this.period = period;
            var isNow = period == current;
            (Width, Grow, Radius, CatchesPointer) = (0, 1, 14, true);
            (Fill, Opacity) = (isNow ? Surface.Head : Surface.Glass, period < current ? 0.6f : 1);
            Flow = new ColumnFlow { Padding = new Insets(18, 6), Vertical = Align.Center };
            Children =
            [
                new Label
                {
                    Text = Localize($"al_week_days_{(int)period}"), Style = Lettering.Print with { Color = isNow ? Ink.Soft : Ink.Mint },
                    SmallestSize = Lettering.Smallest,
                },
                new Label
                {
                    Text = Localize($"al_week_{(int)period}"), Style = Lettering.Strong with { Size = 23, Color = isNow ? Ink.Green : Ink.White },
                    SmallestSize = Lettering.Smallest,
                },
            ];
        }

        public Element Explain() => HintBubble.Text(Localize(period switch
        {
            AllianceLeagueStatus.PaticipationPeriod => "participation_period_info",
            AllianceLeagueStatus.DraftingSquadPeriod => "drafting_period_info",
            _ => "league_day_info",
        }));
    }
}
