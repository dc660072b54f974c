using Quendrix.Engine.Text;
using Quendrix.Game.Alliance;
using Quendrix.Game.Alliance.Playoffs;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Rewards;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Tests.Alliance;

public sealed class AllianceLeagueLookTests
{
    [Theory]
    [InlineData("EN", 1920, 1080)]
    [InlineData("TH", 1920, 1080)]
    [InlineData("EN", 1024, 768)]
    [InlineData("EN", 768, 1024)]
    public void A_week_of_the_league_fits(string language, int width, int height)
    {
        using var week = new LeagueWeekGame(language, width, height);
        var cut = new List<string>();
        week.GoTo(DayOfWeek.Monday, hour: 12);
        Look("sign-up");
        week.Game.Hover(Localize("al_week_2"));
        week.Game.WaitFor(Localize("drafting_period_info"));
        var hint = week.Game.Find<Label>(Localize("drafting_period_info")).WorldRect;
        Assert.True(hint.YMax < TopMenu.Instance!.WorldRect.Y, "The hint covers the top bar.");
        week.Game.Picture($"alliance-league-hint-{language}-{width}");
        week.Game.Press(Localize("participate"));
        week.Game.WaitFor(Localize("withdraw"));
        week.GoTo(DayOfWeek.Wednesday, hour: 12);
        Look("draw");
        // One of the clubs has left since the draw.
        week.Game.OnServer(static work =>
        {
            var last = AllianceLeagueManager.Instance.OwnMatch!.Matches[^1];
            foreach (var club in new[] { last.HomeClub, last.AwayClub })
                work.Get<AllianceData>(AllianceLeagueManager.OwnAlliance).Member.Remove(club);
        });
        week.Game.LookAgain();
        week.Game.WaitFor(Localize("al_will_lose", "").Trim());
        Look("coming");
        week.Game.Press(Localize("al_preview"), within: "own_match");
        week.Game.WaitFor(Localize("match_preview"));
        Look("preview");
        week.Game.Press(Localize("opponent"));
        Look("opponent");
        week.Game.Press(Localize("best_player"));
        week.Game.WaitUntil(() => week.Game.Shows<Quendrix.Game.Players.PlayerViewPopup>());
        Look("borrowed-player");
        Assert.True(week.Game.Shows(Quendrix.Game.Players.SkillText.Of("Stamina")) && !week.Game.Shows(Localize("stats")));
        week.Game.Press("close");
        week.Game.Press("close");
        week.Game.Press(Localize("drafting_team"));
        week.Game.Pass(1);
        Look("squad");
        week.Game.Press(Localize("al_lend"));
        Look("lend");
        week.Game.Press(Quendrix.Model.Players.PlayerUtils.GetShortName(week.FirstToLend));
        week.Game.Press(Localize("confirm"));
        Look("lend-confirm");
        week.Game.Press("close");
        week.Game.Press("close");
        IPageMenu.Current!.OpenPage(Page.Fixtures);
        Look("fixtures");
        week.GoTo(DayOfWeek.Saturday, hour: 18.3);
        Look("semifinals");
        week.Game.Press(Localize("drafting_team"));
        week.Game.Pass(1);
        Look("settled");
        week.Game.Press(Localize("bowlers"));
        Look("settled-bowlers");
        week.Game.Press(Localize("al_who_lends"));
        Look("settled-lenders");
        week.Game.Press("back");
        // In a narrow window the playoffs have a popup of their own.
        if (width == 1024) week.Game.Press(Localize("playoffs_bracket"));
        Look("bracket");
        week.Game.Press(Localize("match_semifinal_b"), within: nameof(PlayoffsBracket));
        Look("matches");
        week.Game.Press("close");
        if (width == 1024) week.Game.Press("close");
        week.GoTo(DayOfWeek.Sunday, hour: 23);
        Look("prize");
        Assert.False(week.Game.Shows(Localize("league_no_reward")));
        // Hats may follow.
        while (week.Game.Stage.First<RewardPopup>() is not null)
        {
            week.Game.Press(Localize("ok"));
            week.Game.Pass(3);
        }
        Look("places");
        AlliancePage.Instance!.OpenTab("al_sponsors");
        Look("sponsors");
        week.Game.Press(Localize("sign"));
        week.Game.WaitUntil(() => week.Game.Shows(Localize("unsign")));
        week.Game.Pass(0.6f);
        week.Game.Picture($"alliance-league-signing-{language}-{width}");
        week.Game.Pass(2);
        Look("signed");
        week.Game.Press(Localize("unsign"));
        Look("unsign");
        week.Game.Press(Localize("back"), within: nameof(Quendrix.Game.Alliance.Sponsors.AllianceSponserCard));
        AlliancePage.Instance!.OpenTab("al_assignments");
        Look("assignments");
        week.Game.Press(Localize("group"));
        Look("group");
        week.Game.Press(Localize("claim"), within: "assignment_0");
        week.Game.WaitFor(Localize("al_done"));
        week.Game.Pass(0.6f);
        week.Game.Picture($"alliance-league-claimed-{language}-{width}");
        Assert.Empty(cut);

        void Look(string name)
        {
            week.Game.Pass(1);
            week.Game.Picture($"alliance-league-{name}-{language}-{width}");
            cut.AddRange(week.Game.CutTexts.Select(text => $"{name}: {text}"));
        }
    }
}
