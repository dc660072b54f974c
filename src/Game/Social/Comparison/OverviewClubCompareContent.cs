using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Alliance;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Social;

namespace Quendrix.Game.Social.Comparison;

/// <summary>What can be counted or told of both clubs.</summary>
internal sealed class OverviewClubCompareContent : ScrollView
{
    /// <summary>The longer of two bars leaves some room, so that it isn't taken for all there can be.</summary>
    private const float LongestBar = 0.85f;
    private const int LeagueSize = 14;
    private const int LongestNation = 28;

    public OverviewClubCompareContent(ClubCompareData home, ClubCompareData away)
    {
        Content = new Column(0, new Insets(0, 14))
        {
            Children =
            [
                CompareRow.OfFigures(Localize("quality_for_league"), Quality(home), Quality(away)),
                CompareRow.Of(Localize("form"), new FormBadges { Matches = home.Form }, new FormBadges { Matches = away.Form }),
                CompareRow.OfFigures(Localize("current_position"), Standing(home.CurrentPosition), Standing(away.CurrentPosition)),
                CompareRow.OfFigures(Localize("last_position"), Standing(home.LastPosition), Standing(away.LastPosition)),
                Numbers("club_level", home.LeagueLevel, away.LeagueLevel, Count),
                Numbers("manager_level", home.ManagerLevel, away.ManagerLevel, Count),
                Numbers("team_value", home.TeamValue, away.TeamValue, Money),
                Numbers("budget", home.Cash, away.Cash, Money),
                Numbers("seats", home.StadiumCapacity, away.StadiumCapacity, Count),
                Numbers("average_age", (decimal)home.AverageAge, (decimal)away.AverageAge, static age => $"{age:0.#}", marksBetter: false),
                CompareRow.OfTexts(Localize("founded"), Date(home.FoundedDate), Date(away.FoundedDate)),
                CompareRow.OfTexts(Localize("country"), Nation(home), Nation(away)),
                CompareRow.OfTexts(Localize("stadium"), home.Stadium, away.Stadium),
                CompareRow.OfTexts(Localize("fanclub_name"), home.FanClub, away.FanClub),
                CompareRow.Of(Localize("alliance"), AllianceOf(home), AllianceOf(away)),
                CompareRow.OfTexts(Localize("channel"), ChannelOf(home), ChannelOf(away)),
            ],
        };
    }

    private static CompareRow Numbers(string name, decimal home, decimal away, Func<decimal, string> text, bool marksBetter = true)
    {
        var most = Math.Max(Math.Max(home, away), 0.01m);
        return CompareRow.OfFigures(Localize(name), Bar(home), Bar(away), marksBetter);

        Figure Bar(decimal number) => new(text(number), LongestBar * (float)(number / most));
    }

    private static Figure Quality(ClubCompareData club)
    {
        var share = DataManager.Instance.Quality.GetQualityPercent(club.CAScore);
        return new Figure(share.FormatPercent1Point(), share);
    }

    /// <summary>The first place has the longest bar.</summary>
    private static Figure Standing(int place) =>
        new(TextFormat.PlainPosition(place), place < 1 ? 0 : (LeagueSize + 1f - place) / LeagueSize);

    private static string Count(decimal number) => $"{number:#,0}";

    private static string Money(decimal amount) => amount.FormatNumberToMillions(isPositiveOnly: false);

    private static string Date(DateTime date) => TimeFormat.GetDate(TimeFormat.ToLocal(date));

    private static string Nation(ClubCompareData club) =>
        club.Nationality is { Length: > 0 } nation ? Short(NationNames.Find(nation)) : "";

    private static string Short(string name) => name.Length > LongestNation + 1 ? $"{name[..LongestNation]}.." : name;

    private static Row AllianceOf(ClubCompareData club)
    {
        var badge = new AllianceBadge(44) { Active = club.AllianceName.Length > 0 };
        badge.Set(club.AllianceName, Guid.Empty);
        return new Row(12) { Children = [badge, new Label { Text = badge.Active ? club.AllianceName : "-", Style = Lettering.Medium }] };
    }

    private static string ChannelOf(ClubCompareData club) => club.AllianceName.Length > 0 ? club.Channel : "-";
}
