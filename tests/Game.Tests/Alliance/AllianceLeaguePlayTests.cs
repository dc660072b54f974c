using Quendrix.Game.Alliance.Nominations;
using Quendrix.Game.Alliance.Playoffs;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Live;
using Quendrix.Game.Tests.Squad;
using Quendrix.Game.Ui.Carrying;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Rewards;
using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Players;
using Quendrix.Model.Squad.Moves;
using Quendrix.Server.Alliance.Playoffs;

namespace Quendrix.Game.Tests.Alliance;

/// <summary>A captain plays through a week of the alliance league.</summary>
public sealed class AllianceLeaguePlayTests
{
    [Fact]
    public void A_captain_signs_up_chooses_watches_and_finds_the_cup_on_the_shelf()
    {
        using var week = new LeagueWeekGame();
        week.GoTo(DayOfWeek.Monday, hour: 9);
        week.Game.Press("Take part");
        week.Game.WaitFor("Withdraw");

        week.GoTo(DayOfWeek.Thursday, hour: 9);
        week.Game.Press("Squad");
        var squad = UserManager.Instance.AllianceSquadManager;
        var first = squad.SquadData.Batters[0];
        squad.Move(new SquadSpot.Batter(0), new SquadSpot.Batter(1), isPowerPlay: false);
        UserManager.Instance.TellChange();
        // A player who is lent is there at once, beside changes that aren't saved yet.
        week.Game.Press("Lend a player");
        var lent = week.FirstToLend;
        week.Game.Press(PlayerUtils.GetShortName(lent));
        week.Game.Press("Confirm");
        week.Game.WaitFor("He can't be taken back before the league is over");
        week.Game.Press("Confirm");
        week.Game.WaitFor("17 of 25 players");
        Assert.Equal((first, true), (squad.ManipulateSquadData.Batters[1], squad.ManipulateSquadData.IsInSquad(lent.ID)));
        week.Game.Press("Save");
        week.Game.WaitFor("saved");
        Assert.Equal((first, false), (squad.SquadData.Batters[1], squad.IsDataChanged));

        // The schedule knows the match too, and has nothing to ask any more.
        var own = AllianceLeagueManager.Instance.OwnMatch!;
        week.Game.Pass(90);
        Assert.Contains(MatchDataManager.Instance.NextAllianceMatch.ID, own.Matches.Select(static match => match.ID));
        Assert.True(MatchDataManager.Instance is { FixturesLoaded: true, IsBusy: false });

        // The second match: his own club has played the first.
        week.GoTo(DayOfWeek.Saturday, hour: own.FirstMatchTime.TimeOfDay.TotalHours + 0.3);
        week.Game.Press("Watch");
        week.Game.WaitUntil(() => IPageMenu.Current!.CurrentPage == Page.Live && week.Game.Stage.First<LivePage>() is not null, "the live page");
        week.Game.Pass(5);
        week.Game.Picture("alliance-league-live");
        week.Game.Clock.Advance(TimeSpan.FromMinutes(9));
        week.Game.WaitFor("matches to play");
        Assert.Equal((Page.Alliance, false), (IPageMenu.Current!.CurrentPage, week.Game.Shows("Your alliance came")));

        week.GoTo(DayOfWeek.Sunday, hour: 23);
        week.Game.WaitFor("Your alliance");
        var place = AllianceManagerPlace();
        Assert.InRange(place, AllianceTrophy.FirstPriceTrophy, AllianceTrophy.FourthPriceTrophy);
        while (week.Game.Stage.First<RewardPopup>() is not null)
        {
            week.Game.Press("OK");
            week.Game.Pass(3);
        }
        Quendrix.Game.Alliance.AlliancePage.Instance!.OpenPage("showroom");
        week.Game.Pass(1);
        week.Game.Picture("alliance-league-shelf");
    }

    /// <summary>The other club leaves its alliance on the day of the match. The schedule was fetched before.</summary>
    [Fact]
    public void A_match_that_is_won_without_being_played_calls_nobody()
    {
        using var week = new LeagueWeekGame();
        week.GoTo(DayOfWeek.Monday, hour: 9);
        week.Game.Press("Take part");
        week.Game.WaitFor("Withdraw");
        week.GoTo(DayOfWeek.Thursday, hour: 9);
        var club = UserManager.Instance.ClubData!.ID;
        var own = AllianceLeagueManager.Instance.OwnMatch!.Matches.Find(match => match.HomeClub == club || match.AwayClub == club)!;
        week.GoTo(DayOfWeek.Saturday, hour: own.Time.TimeOfDay.TotalHours - 0.1);
        week.Game.Pass(1);
        Assert.Equal(own.ID, MatchDataManager.Instance.NextAllianceMatch.ID);
        week.Game.WaitFor("Alliance match in");
        week.Game.Picture("alliance-match-in");
        week.Game.OnServer(work =>
        {
            var rival = own.HomeClub == club ? own.AwayClub : own.HomeClub;
            new Server.Alliance.Clubhouse(work, work.Get<AllianceData>(work.Look<ClubData>(rival).AllianceID)).Leave(rival);
        });
        IPageMenu.Current!.OpenPage(Page.Fixtures);
        for (var minute = 0; minute < 8; minute++)
        {
            week.Game.Clock.Advance(TimeSpan.FromMinutes(1));
            week.Game.Pass(1);
            week.Game.WaitForAnswers();
            Assert.False(MatchDataManager.Instance.IsMatchLive);
        }
        Assert.Equal((Page.Fixtures, true), (IPageMenu.Current!.CurrentPage, week.Game.Shows("Won without a match")));
        week.Game.Picture("fixtures-walkover");
        IPageMenu.Current!.OpenPage(Page.Alliance, AllianceLeagueUI.Key);
        week.Game.WaitFor("Won without a match");
        Assert.False(week.Game.Shows("Watch"));
        week.Game.Picture("alliance-league-walkover");
    }

    [Fact]
    public void Whoever_looks_at_the_matches_sees_at_once_that_a_member_has_left()
    {
        using var week = new LeagueWeekGame();
        week.GoTo(DayOfWeek.Monday, hour: 9);
        week.Game.Press("Take part");
        week.Game.WaitFor("Withdraw");
        week.GoTo(DayOfWeek.Saturday, hour: 5);
        var own = AllianceLeagueManager.Instance.OwnMatch!;
        week.Game.OnAlliance((work, alliance) => new Server.Alliance.Clubhouse(work, alliance).Leave(
            own.Matches.SelectMany(static match => new[] { match.HomeClub, match.AwayClub })
                .First(club => alliance.GetRole(club) is AllianceRole.ViceCaptain or AllianceRole.Memeber)));
        Quendrix.Game.Alliance.AllianceManager.Instance.Refresh();
        week.Game.Pass(0.5f);
        week.Game.WaitForAnswers();
        Assert.True(week.Game.Shows("has left its alliance"));
    }

    [Theory]
    [InlineData(7, "Monday to Wednesday", "Wednesday to Saturday", "On Sunday at 07:00", "until Monday")]
    [InlineData(-5, "Sunday to Tuesday", "Tuesday to Friday", "On Saturday at 19:00", "until Sunday")]
    public void Days_are_those_of_the_place_where_one_plays(int hours, string signUp, string draft, string finalists, string end)
    {
        using var week = new LeagueWeekGame();
        week.Game.Clock.SetLocalTimeZone(TimeZoneInfo.CreateCustomTimeZone("there", TimeSpan.FromHours(hours), null, null));
        week.GoTo(DayOfWeek.Monday, hour: 12);
        Assert.True(week.Game.Shows(signUp) && week.Game.Shows(draft));
        week.Game.Press("Take part");
        week.Game.WaitFor("Withdraw");
        week.GoTo(DayOfWeek.Saturday, hour: 7);
        var start = AllianceLeagueManager.Instance.OwnMatch!.FirstMatchTime.AddHours(hours);
        Assert.True(week.Game.Shows(start.DayOfWeek.ToString()) && week.Game.Shows(end));
        week.GoTo(DayOfWeek.Saturday, hour: 20);
        week.Game.WaitFor(finalists);
        week.Game.Picture($"alliance-league-days-{hours}");
    }

    /// <summary>The final is played in the evening, and the match for the third place in the morning.</summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void At_noon_on_Sunday_those_are_called_whose_alliance_is_still_to_play(int match, bool isCalled)
    {
        using var week = new LeagueWeekGame();
        week.GoTo(DayOfWeek.Monday, hour: 9);
        week.Game.Press("Take part");
        week.Game.WaitFor("Withdraw");
        week.GoTo(DayOfWeek.Saturday, hour: 23);
        var alliance = AllianceLeagueManager.OwnAlliance;
        week.Game.Clock.Advance(TimeSpan.FromHours(2));
        week.Game.OnServer(work =>
        {
            new LeagueWeeks(work).Settle(work.Now);
            var finals = work.Get<AllianceLeague>(work.Look<AllianceCampaign>(alliance).League).Finals;
            if (finals[match].Pairing.Includes(alliance)) return;
            foreach (var (one, other) in finals[0].Matches.Zip(finals[1].Matches)) (one.Time, other.Time) = (other.Time, one.Time);
        });
        week.Game.Clock.Advance(TimeSpan.FromHours(11));
        using var next = week.Game.StartAgain();
        next.PlayUntil(LoadSceneManager.HOME);
        next.WaitUntil(static () => MatchDataManager.Instance is { FixturesLoaded: true, IsBusy: false });
        next.Pass(1);
        Assert.Equal(isCalled, next.Shows("It's time for the finals"));
    }

    [Fact]
    public void Who_took_which_place_and_why_stays_to_be_seen()
    {
        using var week = new LeagueWeekGame();
        week.GoTo(DayOfWeek.Monday, hour: 9);
        week.Game.Press("Take part");
        week.Game.WaitFor("Withdraw");
        week.GoTo(DayOfWeek.Saturday, hour: 20);
        var semifinals = AllianceLeagueManager.Instance.Bracket!.Semifinals;
        var rates = Array.ConvertAll(semifinals, AllianceLeagueManager.Instance.Bracket.GetRates);
        week.GoTo(DayOfWeek.Sunday, hour: 23);
        var bracket = AllianceLeagueManager.Instance.Bracket!;
        // What was played on Sunday has decided nothing on Saturday.
        Assert.Equal(rates, Array.ConvertAll(semifinals, bracket.GetRates));
        Assert.NotEqual(rates[0]!.Value.Home, bracket.GetRates(bracket.Final)!.Value.Home);
        var prizes = week.Game.Stage.Nodes(includeHidden: false).OfType<PlacePrize>().ToList();
        Assert.Equal(bracket.Places.Select(AllianceLeagueManager.Instance.NameOf),
            prizes.Select(static prize => prize.All<Engine.Text.Label>().ElementAt(1).Text));
    }

    [Fact]
    public void Changes_of_the_squad_are_never_lost_unasked_and_never_shown_once_it_is_settled()
    {
        using var week = new LeagueWeekGame();
        week.GoTo(DayOfWeek.Monday, hour: 9);
        week.Game.Press("Take part");
        week.Game.WaitFor("Withdraw");
        week.GoTo(DayOfWeek.Friday, hour: 23.98);
        var squad = UserManager.Instance.AllianceSquadManager;
        var saved = squad.SquadData.Batters.ToList();
        foreach (var leave in new Action[]
        {
            () => week.Game.Press("back"), static () => IPageMenu.Current!.OpenPage(Page.Home),
            static () => IPageMenu.Current!.OpenPage(Page.Alliance, "showroom"),
        })
        {
            Edit();
            leave();
            week.Game.WaitFor("Save your squad?");
            week.Game.Press("Don't save");
            week.Game.Pass(1);
            Assert.Equal(saved, squad.ManipulateSquadData.Batters);
            // Wherever he went, the league begins with its week.
            IPageMenu.Current!.OpenPage(Page.Alliance, AllianceLeagueUI.Key);
            week.Game.Pass(1);
        }

        Edit();
        week.Game.Press("Lend a player");
        week.Game.Pass(80);
        week.Game.WaitFor("your last changes came too late");
        week.Game.Press("OK");
        Assert.False(week.Game.Shows<NominateOneMorePlayerPopup>());
        Assert.True(week.Game.Shows("It plays until Sunday"));
        Assert.Equal(saved, squad.ManipulateSquadData.Batters);

        void Edit()
        {
            week.Game.Press("Squad");
            squad.Move(new SquadSpot.Batter(0), new SquadSpot.Batter(1), isPowerPlay: false);
            UserManager.Instance.TellChange();
        }
    }

    [Fact]
    public void What_another_leader_saves_meanwhile_stays_beside_the_own_changes()
    {
        using var week = OpenDraft();
        var squad = UserManager.Instance.AllianceSquadManager;
        var batters = squad.SquadData.Batters.ToList();

        Swap(0, 1);
        SaveElsewhere(9, 10);
        week.Game.Press("Save");
        week.Game.WaitFor("Saved together");
        week.Game.Picture("alliance-league-saved-together");
        Assert.Equal([batters[1], batters[0], .. batters[2..9], batters[10], batters[9]], squad.SquadData.Batters);
        week.Game.Press("OK");

        // The third batter is wanted at two places.
        Swap(2, 3);
        SaveElsewhere(2, 5);
        week.Game.Press("Save");
        week.Game.WaitFor("You have both changed this");
        week.Game.Picture("alliance-league-clash");
        week.Game.Press("Theirs");
        week.Game.WaitUntil(() => !squad.IsDataChanged, "the squad to be saved");
        Assert.Equal((batters[5], batters[3], batters[2]), (squad.SquadData.Batters[2], squad.SquadData.Batters[3], squad.SquadData.Batters[5]));

        void Swap(int one, int other)
        {
            squad.Move(new SquadSpot.Batter(one), new SquadSpot.Batter(other), isPowerPlay: false);
            UserManager.Instance.TellChange();
        }

        void SaveElsewhere(int one, int other)
        {
            SwapOnServer(week, one, other);
            // The page hears that something has changed.
            week.Game.LookAgain();
        }
    }

    /// <summary>His own club's match has begun and ended while the question stood there.</summary>
    [Fact]
    public void Who_comes_back_after_a_match_and_saves_the_squad_stays_with_it()
    {
        using var week = OpenDraft();
        UserManager.Instance.AllianceSquadManager.Move(new SquadSpot.Batter(0), new SquadSpot.Batter(1), isPowerPlay: false);
        UserManager.Instance.TellChange();
        week.Game.GoToMatch(minutes: 1);
        week.Game.WaitFor("Save your squad?");
        week.Game.GoToMatch(minutes: 90);
        week.Game.Press("Save", within: nameof(ConfirmPopup));
        week.Game.WaitFor("saved");
        week.Game.Pass(1);
        Assert.Equal(Page.Alliance, IPageMenu.Current!.CurrentPage);
    }

    [Fact]
    public void Changes_that_were_not_saved_outlast_the_end_of_the_game_and_join_what_another_leader_has_saved()
    {
        using var week = OpenDraft();
        var squad = UserManager.Instance.AllianceSquadManager;
        var batters = squad.SquadData.Batters.ToList();
        squad.Move(new SquadSpot.Batter(0), new SquadSpot.Batter(1), isPowerPlay: false);
        week.Game.Stage.Quit();
        SwapOnServer(week, 9, 10);

        week.GoTo(DayOfWeek.Thursday, hour: 10);
        week.Game.Press("Squad");
        week.Game.WaitFor("Unsaved changes");
        week.Game.Press("Save");
        week.Game.WaitFor("Saved together");
        Assert.Equal([batters[1], batters[0], .. batters[2..9], batters[10], batters[9]], UserManager.Instance.AllianceSquadManager.SquadData.Batters);
    }

    [Fact]
    public void Who_is_carried_while_another_leader_moves_him_flies_back()
    {
        using var week = OpenDraft();
        week.Game.Grab(week.Game.Find<CarrySpot>("Gully"));
        week.Game.Pass(0.3f);
        week.Game.OnServer(static work =>
        {
            var saved = work.Get<AllianceCampaign>(AllianceLeagueManager.OwnAlliance).Squad;
            saved.SwapPositions(false, At("Gully"), At("Deep Point"));
            saved.Revision++;

            Guid At(string position) => saved.LineUp.Find(slot => slot.RegularLineUp == position)!.PlayerID;
        });
        week.Game.LookAgain();
        week.Game.Hover(week.Game.Find<CarrySpot>("Leg Gully"));
        week.Game.Release();
        Assert.False(UserManager.Instance.AllianceSquadManager.IsDataChanged);
    }

    /// <summary>On Thursday the captain looks at the squad that he has entered on Monday.</summary>
    private static LeagueWeekGame OpenDraft()
    {
        var week = new LeagueWeekGame();
        week.GoTo(DayOfWeek.Monday, hour: 9);
        week.Game.Press("Take part");
        week.Game.WaitFor("Withdraw");
        week.GoTo(DayOfWeek.Thursday, hour: 9);
        week.Game.Press("Squad");
        return week;
    }

    private static void SwapOnServer(LeagueWeekGame week, int one, int other) => week.Game.OnServer(work =>
    {
        var saved = work.Get<AllianceCampaign>(AllianceLeagueManager.OwnAlliance).Squad;
        saved.SwapBatters(saved.Batters[one], saved.Batters[other]);
        saved.Revision++;
    });

    private static AllianceTrophy AllianceManagerPlace() => Quendrix.Game.Alliance.AllianceManager.Instance.AllianceData!.CurrentTrophy;
}
