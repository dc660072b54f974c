using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Alliance.Playoffs;

/// <summary>How the league goes and what it pays, for those who wait for its draw.</summary>
internal sealed class LeagueRules : Row
{
    private static readonly string[] Rules = ["al_rule_squad", "al_rule_matches", "al_rule_points", "al_rule_gone"];

    public LeagueRules() : base(28, vertical: Align.Stretch) => Children =
    [
        new Card
        {
            Title = Localize("al_rules"), Width = 0, Grow = 1, Padding = new Insets(28, 18), Spacing = 10,
            Body = [.. Rules.Select(static rule => new Label { Text = Localize(rule), Style = Lettering.Body with { Size = 23 }, Wraps = true })],
        },
        new Card
        {
            Title = Localize("al_prizes"), Width = 0, Grow = 1, Padding = new Insets(28, 18), Spacing = 8,
            Body = [.. DataManager.Instance.AllianceRewardSettings.AllianceRewardPlaces.Select(static place => new PlacePrize(place.Key, place.Value))],
        },
    ];
}
