using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club.Trophies;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Alliance.Playoffs;

/// <summary>The cup for which alliances sign up, while nobody knows yet whom they'll meet.</summary>
internal sealed class LeagueInvitation : Sunburst
{
    public LeagueInvitation(AllianceData alliance, AllianceLeagueStatus period)
    {
        var (title, note) = period != AllianceLeagueStatus.PaticipationPeriod ? ("al_not_this_week", Localize("al_cups_wait"))
            : alliance.JoinedAllianceLeague ? ("participated_alliance_league", LeagueDays.TellDraw())
            : ("not_participate_alliance_league", Localize("al_cups_wait"));
        Source = new(0.5f, 0.38f);
        Flow = new ColumnFlow { Spacing = 18, Padding = new Insets(40, 28), Vertical = Align.Center, Horizontal = Align.Center };
        Children =
        [
            new TrophyNode { Trophy = AllianceTrophy.FirstPriceTrophy, Width = 240, Height = 260 },
            new Label { Text = Localize(title), Style = Lettering.Page with { Color = Ink.White }, TextAlign = Align.Center, Wraps = true },
            new Label { Text = note, Style = Lettering.Body with { Color = Ink.Mint }, TextAlign = Align.Center, Wraps = true },
        ];
    }
}
