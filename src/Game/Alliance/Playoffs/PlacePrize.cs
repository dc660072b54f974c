using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club.Trophies;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Alliance.Playoffs;

/// <summary>A place of the league: its cup, what it pays each member and the fund, and who has won it.</summary>
internal sealed class PlacePrize : Row
{
    /// <param name="alliance">Empty until it is known.</param>
    private PlacePrize(int place, AllianceRewardPlaces prize, string alliance) : base(12)
    {
        Height = 50;
        var goods = new Goods { Tokens = prize.goldBars, HealthPacks = prize.healthPacks, MoralePacks = prize.moralePacks, RestPacks = prize.restPacks };
        Children =
        [
            new TrophyNode { Width = 44, Height = 44, Trophy = (AllianceTrophy)place },
            new Label { Text = TextFormat.PlainPosition(place), Style = Lettering.Strong, Width = 48 },
            new Label { Text = alliance, Style = Lettering.Medium with { Size = 24 }, Width = 0, Grow = 1, SmallestSize = Lettering.Smallest },
            new RewardRow(16, Align.End) { Style = Lettering.Strong with { Size = 22 }, Goods = goods },
            new Amount(UIManager.IconType.Fund, ((decimal)prize.fund).FormatNumberToMillions(isPositiveOnly: true))
            {
                Style = Lettering.Strong with { Size = 22 },
            },
        ];
    }

    /// <param name="bracket">Null before the draw.</param>
    public static IEnumerable<PlacePrize> MakeAll(Bracket? bracket)
    {
        var alliances = bracket?.Places ?? new Guid[4];
        return DataManager.Instance.AllianceRewardSettings.AllianceRewardPlaces
            .Select(place => new PlacePrize(place.Key, place.Value, AllianceLeagueManager.Instance.NameOf(alliances[place.Key - 1])));
    }
}
