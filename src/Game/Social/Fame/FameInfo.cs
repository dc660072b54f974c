using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Social;

namespace Quendrix.Game.Social.Fame;

/// <summary>What makes a club famous, how far it can get, and what the manager's own has done so far.</summary>
internal sealed class FameInfo : Panel
{
    private readonly Column statistics = new(4) { Width = 0, Grow = 1 };

    public FameInfo()
    {
        Fill = Surface.Card;
        CatchesPointer = true;
        Add(new ScrollView
        {
            Place = Place.Fill,
            Content = new Row(44, new Insets(32, 18), vertical: Align.Start) { Children = [DescribeFame(), DescribeTiers(), statistics] },
        });
    }

    public void Show(ClubStatistics club)
    {
        statistics.DestroyChildren();
        Add("league_tab",
            ("club_level", $"{UserManager.Instance.ClubData!.ClubLevel}"), ("matches_played", $"{club.LeaguePlayed:#,0}"),
            ("matches_won", ShareOf(club.LeagueWon, club.LeaguePlayed)), ("ranking_leagueconsecutivewon", $"{club.LeagueRun}"));
        Add("statistics_cups",
            ("matches_played", $"{club.CupPlayed:#,0}"), ("matches_won", ShareOf(club.CupWon, club.CupPlayed)),
                ("statistics_daily_rewards", $"{club.DailyRewards:#,0}"));
        var alliance = UserManager.Instance.AllianceCompactInfo;
        var isIn = alliance.AllianceName is not null;
        Add("alliance",
            ("statistics_name", alliance.AllianceName ?? "-"), ("statistics_level", isIn ? $"{alliance.Level}" : "-"),
            ("statistics_rank", TextFormat.PlainPosition(isIn ? alliance.Rank : 0)), ("ranking_alliancescore", isIn ? $"{alliance.Score:#,0}" : "-"));
    }

    private static Column DescribeFame()
    {
        var fame = DataManager.Instance.ClubFameSettings;
        return new Column(6)
        {
            Width = 0, Grow = 1,
            Children =
            [
                Head("fame_how"),
                new Label { Text = Localize("info_leaderboard_content"), Style = Lettering.Body, Wraps = true },
                Line(Localize("fame_for_login"), $"+{fame.FameAddForManagerLogin}"),
                Line(Localize("fame_for_live"), $"+{fame.FameAddForManagerWatchLiveMatch}"),
                Line(Localize("fame_for_win"), $"+{fame.FameAddForClubWin}"),
                Line(Localize("fame_for_title"), $"+{fame.FameAddForChanpionOfLeague}"),
            ],
        };
    }

    private static Column DescribeTiers() => new(6)
    {
        Width = 0, Grow = 1,
        Children =
        [
            Head("fame_tiers"),
            .. DataManager.Instance.ClubFameSettings.ClubTier.Select(static tier =>
            {
                var badge = new ClubFameBadge(48);
                badge.SetClubFameBadge((long)tier.Value.Lower, worldRanking: 0);
                return new Row(14) { Children = [badge, Say(Localize($"club_tier_{tier.Key}")), Value($"{tier.Value.Lower:#,0}")] };
            }),
        ],
    };

    private static string ShareOf(int part, int all) => all == 0 ? "0" : $"{part:#,0} ({(double)part / all:P0})";

    private static Label Head(string key) => new() { Text = Localize(key), Style = Lettering.Heading, SmallestSize = Lettering.Smallest };

    private static Row Line(string name, string value) => new(14) { Height = 35, Children = [Say(name), Value(value)] };

    private static Label Say(string text) =>
        new() { Text = text, Style = Lettering.Note, SmallestSize = Lettering.Smallest, Width = 0, Grow = 1 };

    private static Label Value(string text) => new() { Text = text, Style = Lettering.Strong };

    private void Add(string title, params (string Name, string Value)[] lines)
    {
        statistics.Add(Head(title));
        foreach (var (name, value) in lines) statistics.Add(Line(Localize(name), value));
    }
}
