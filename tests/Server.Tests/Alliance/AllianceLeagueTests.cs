using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Alliance.League;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Live;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;
using Quendrix.Server.Alliance;
using Quendrix.Server.Alliance.Playoffs;
using Quendrix.Server.Chat;
using Quendrix.Server.Live;

namespace Quendrix.Server.Tests.Alliance;

/// <summary>A manager's alliance through weeks of its league. The clock begins on a Sunday morning.</summary>
public sealed class AllianceLeagueTests : IDisposable
{
    private static readonly DateTime Monday = new(2031, 5, 5);

    private readonly TestServer server = new();

    public void Dispose() => server.Dispose();

    [Fact]
    public async Task A_week_leads_from_signing_up_to_the_cup()
    {
        using var ada = await server.Register();
        var alliance = await Join(ada);
        // It was among the computer's alliances this week.
        Assert.Equal((AllianceLeagueStatus.None, false), (await GetPeriod(ada), (await Look(ada, alliance)).JoinedAllianceLeague));

        GoTo(day: 1, hour: 10);
        Assert.Equal(AllianceLeagueStatus.PaticipationPeriod, await GetPeriod(ada));
        Assert.True((await Look(ada, alliance)).JoinedAllianceLeague);

        GoTo(day: 2, hour: 10);
        Assert.Equal(AllianceLeagueStatus.DraftingSquadPeriod, await GetPeriod(ada));
        var league = (Guid)(await ada.Ask("GetAllianceLeagueStatus"))["AllianceLeagueID"]!;
        var info = (await ada.Ask("GetAllianceLeagueInfo", new { AllianceLeagueID = league })).ToObject<AllianceLeagueInfoReply>()!.AllianceLeagueInfo;
        Assert.Equal(4, info.Count);
        Assert.Contains(ada.Login.ClubData.ID, info[alliance].TeamInfo.Keys);
        var fixtures = (await ada.Ask("GetFixture")).ToObject<FixtureReply>()!;
        Assert.Equal((league, 1), (fixtures.AllianceLeagueID, fixtures.MyFixture.Count(static match => match.LeagueType == CompetitiveType.AllianceLeague)));
        var table = await GetTable(ada, league);
        Assert.Equal((AllianceLeagueRounds.Semifinal, 2, 8, 0),
            (table.Round, table.TeamMatch.Count, table.TeamMatch.Sum(teams => teams.Matches.Count), table.CompletedMatch.Count));

        var next = table.TeamMatch[0].Matches[0];
        var preview = (await ada.Ask("GetMatchPreview", new { MatchID = next.ID })).ToObject<MatchPreviewReply>()!.MatchPreviewData;
        Assert.Equal((CompetitiveType.AllianceLeague, next.HomeClub, next.AwayClub), (preview.MatchType, preview.HomeClub.ClubID, preview.AwayClub.ClubID));
        Assert.Equal([info[table.TeamMatch[0].HomeAlliance].Name, info[table.TeamMatch[0].AwayAlliance].Name],
            new[] { preview.HomeClub.AllianceName, preview.AwayClub.AllianceName });
        var borrowed = preview.HomeClub.BestQualityPlayer!.ID;
        Assert.Equal(borrowed, (await ada.Ask("GetAllianceLeaguePlayerView", new
        {
            PlayerID = borrowed, ClubID = next.HomeClub,
        })).ToObject<PlayerViewReply>()!.PlayerView.ID);
        using var stranger = await server.Register("ben", "Ben");
        Assert.Equal("error_match_gone", await stranger.Fail("GetMatchPreview", new { MatchID = next.ID }));

        // The first match of the evening is being played: nobody knows how it ends.
        GoTo(day: 5, hour: 18.1);
        Assert.Equal(4, (await GetTable(ada, league)).CompletedMatch.Count);
        var live = table.TeamMatch[1].Matches[0].ID;
        Assert.Equal(live, (await ada.Ask("GetLiveMatchResult", new { MatchID = live })).ToObject<LiveMatchReply>()!.MatchReportData.matchID);
        Assert.False((bool)(await ada.Ask("GetMatchReport", new { MatchID = live, ClubID = ada.Login.ClubData.ID }))["Success"]!);
        GoTo(day: 5, hour: 20);
        Assert.True((bool)(await ada.Ask("GetMatchReport", new { MatchID = live, ClubID = ada.Login.ClubData.ID }))["Success"]!);
        var semifinals = await GetTable(ada, league);
        Assert.Equal(8, semifinals.CompletedMatch.Count);
        var winners = semifinals.TeamMatch.Select(teams => AllianceScore.Of(teams, semifinals, info).IsHomeWinner ? teams.HomeAlliance : teams.AwayAlliance)
            .ToList();
        var talk = winners.Contains(alliance) ? "chat_says_won" : "chat_says_lost";
        server.Change(work =>
        {
            var history = work.Look<ChatHistory>(alliance);
            Assert.Contains(history.Messages.Concat(history.Coming), message => message.Message.Contains(talk));
        });

        GoTo(day: 6, hour: 12);
        var finals = await GetTable(ada, league);
        Assert.Equal(AllianceLeagueRounds.Final, finals.Round);
        Assert.Equal(winners, [finals.TeamMatch[0].HomeAlliance, finals.TeamMatch[0].AwayAlliance]);

        // A manager who comes now hasn't played for it.
        await stranger.Ask("JoinAlliance", new { AllianceID = alliance });
        GoTo(day: 6, hour: 19);
        var own = await Look(ada, alliance);
        Assert.False(own.Member[stranger.Login.ClubData.ID].HasLeagueReward);
        Assert.InRange(own.CurrentTrophy, AllianceTrophy.FirstPriceTrophy, AllianceTrophy.FourthPriceTrophy);
        var tokens = own.Member[ada.Login.ClubData.ID].TournamentReward.Token;
        Assert.Equal(Balance.AllianceRules.League.TournamentReward[(int)own.CurrentTrophy]["Token"], tokens);
        await ada.Ask("ClaimAllianceLeagueReward", new { AllianceID = alliance });
        Assert.Equal("error_reward_claimed", await ada.Fail("ClaimAllianceLeagueReward", new { AllianceID = alliance }));

        GoTo(day: 7, hour: 1);
        Assert.Equal(AllianceLeagueStatus.PaticipationPeriod, await GetPeriod(ada));
        // Last week can still be looked at.
        Assert.Equal(8, (await GetTable(ada, league)).TeamMatch.Sum(teams => teams.Matches.Count));
    }

    [Fact]
    public async Task Who_gets_a_new_name_after_the_draw_plays_under_it()
    {
        using var ada = await server.Register();
        var (alliance, club) = (await Join(ada), ada.Login.ClubData.ID);
        GoTo(day: 2, hour: 10);
        var league = (Guid)(await ada.Ask("GetAllianceLeagueStatus"))["AllianceLeagueID"]!;
        server.Change(work =>
        {
            AllianceNames.Rename(work, work.Get<AllianceData>(alliance), "Day Larks");
            work.Get<ClubData>(club).Name = "Hudson Herons";
        });
        var own = (await ada.Ask("GetAllianceLeagueInfo", new { AllianceLeagueID = league })).ToObject<AllianceLeagueInfoReply>()!.AllianceLeagueInfo[alliance];
        Assert.Equal(("Day Larks", "D", "Hudson Herons"), (own.Name, own.Avatar, own.TeamInfo[club].Name));
        var match = (await ada.Ask("GetFixture")).ToObject<FixtureReply>()!.MyFixture.Find(static match => match.LeagueType == CompetitiveType.AllianceLeague)!;
        Assert.Equal("D", match.HomeClub.ID == club ? match.HomeClub.AllianceAvatar : match.AwayClub.AllianceAvatar);
    }

    /// <summary>Its level says nothing: a new alliance can have the best clubs, or the weakest.</summary>
    [Theory]
    [InlineData(600)]
    [InlineData(4000)]
    public async Task Rivals_have_squads_that_are_about_as_good(float ability)
    {
        using var ada = await server.Register();
        var alliance = await Join(ada);
        server.Change(work =>
        {
            foreach (var player in work.Look<AllianceData>(alliance).Member.Keys.SelectMany(club => work.Get<SquadData>(club).Players)) player.CA = ability;
        });
        GoTo(day: 2, hour: 10);
        await ada.Ask("GetAllianceLeagueStatus");
        server.Change(work =>
        {
            var distances = work.All<AllianceData>().Where(other => other.ID != alliance && other.JoinedAllianceLeague)
                .OrderBy(other => Math.Abs(AllianceSquad.Estimate(work, other) - ability)).Select(static other => other.ID).ToList();
            var drawn = work.Look<AllianceLeague>(work.Look<AllianceCampaign>(alliance).League).Alliances.Keys;
            Assert.Equivalent(distances.Take(3), drawn.Where(other => other != alliance));
        });
    }

    /// <summary>
    /// Those who look each day and those who come back after a month find the same kind of world: also the computer's alliances have won
    /// cups among themselves.
    /// </summary>
    [Fact]
    public async Task Weeks_go_on_while_nobody_looks()
    {
        using var ada = await server.Register();
        var alliance = await Join(ada);
        GoTo(day: 0, hour: 1);
        await Look(ada, alliance);
        var before = CountCups();
        GoTo(day: 28, hour: 1);
        await Look(ada, alliance);
        var won = CountCups().Select(cups => cups.Value - before[cups.Key]).ToList();
        Assert.All(won, static cups => Assert.InRange(cups, 0, 4));
        Assert.Equal(4, CountCups()[alliance] - before[alliance]);
        // Up to three find no league each week.
        Assert.Equal(4 * (won.Count / 4 * 4), won.Sum());

        Dictionary<Guid, int> CountCups()
        {
            var cups = new Dictionary<Guid, int>();
            server.Change(work => cups = work.All<AllianceData>().ToDictionary(static known => known.ID, static known => known.AllianceTrophys.Values.Sum()));
            return cups;
        }
    }

    [Fact]
    public async Task Clubs_that_leave_lose_without_a_match_and_the_week_goes_on()
    {
        using var ada = await server.Register();
        var alliance = await Join(ada);
        GoTo(day: 2, hour: 10);
        var league = (Guid)(await ada.Ask("GetAllianceLeagueStatus"))["AllianceLeagueID"]!;
        await ada.Ask("QuitAlliance", new { AllianceID = alliance });
        Assert.Equal(AllianceLeagueStatus.None, await GetPeriod(ada));
        GoTo(day: 5, hour: 20);
        var table = await GetTable(ada, league);
        var club = ada.Login.ClubData.ID;
        var match = table.CompletedMatch.Values.Single(match => match.HomeClubID == club || match.AwayClubID == club);
        Assert.Equal(MatchResult.Lose, match.HomeClubID == club ? match.HomeResult : match.AwayResult);
        Assert.Equal(MatchResult.WinBye, match.HomeClubID == club ? match.AwayResult : match.HomeResult);
        Assert.All(table.CompletedMatch.Keys.Except([match.MatchID]), id => Assert.NotEqual(MatchResult.WinBye, table.CompletedMatch[id].HomeResult));
    }

    [Fact]
    public async Task What_a_club_has_played_stays_on_its_schedule_for_the_week_though_it_leaves()
    {
        using var ada = await server.Register();
        var alliance = await Join(ada);
        GoTo(day: 2, hour: 10);
        await GetPeriod(ada);
        // He goes while it is being played.
        var match = Assert.Single(await GetMatches());
        GoTo(day: 5, hour: match.Time.AddMinutes(5).TimeOfDay.TotalHours);
        await ada.Ask("QuitAlliance", new { AllianceID = alliance });
        Assert.Equal([(match.ID, false)], (await GetMatches()).Select(static match => (match.ID, match.MatchDone)));
        GoTo(day: 5, hour: 20);
        var result = Assert.Single((await ada.Ask("GetMatchData", new { SeasonMatchIDList = Array.Empty<Guid>() })).ToObject<MatchDataReply>()!.MatchDataList!);
        Assert.Equal([(match.ID, result.HomeScore)], (await GetMatches()).Select(static match => (match.ID, match.HomeScore)));
        Assert.True(result.HomeScore > 0);
        GoTo(day: 7, hour: 1);
        Assert.Empty(await GetMatches());

        async Task<IEnumerable<MatchData>> GetMatches() => (await ada.Ask("GetFixture")).ToObject<FixtureReply>()!.MyFixture
            .Where(static match => match.LeagueType == CompetitiveType.AllianceLeague);
    }

    /// <summary>Somebody is hurt after his nomination, and one of the alliances is no more.</summary>
    [Fact]
    public async Task The_week_goes_on_without_the_injured_and_without_an_alliance()
    {
        using var ada = await server.Register();
        var alliance = await Join(ada);
        GoTo(day: 2, hour: 10);
        var league = (Guid)(await ada.Ask("GetAllianceLeagueStatus"))["AllianceLeagueID"]!;
        var squad = (await ada.Ask("GetAllianceSquad")).ToObject<AllianceSquadReply>()!;
        var (hurt, fitAgain) = (squad.AllianceSquadData.Batters[0], squad.AllianceSquadData.Batters[1]);
        var semifinals = (await GetTable(ada, league)).TeamMatch;
        var (own, others) = (semifinals.Find(teams => teams.Pairing.Includes(alliance))!, semifinals.Find(teams => !teams.Pairing.Includes(alliance))!);
        server.Change(work =>
        {
            foreach (var (id, days) in new[] { (hurt, 9), (fitAgain, 4) })
            {
                var player = work.Get<SquadData>(squad.AllianceOriginalPlayerClub[id]).GetPlayerData(id)!;
                (player.InjuryID, player.injuryRecoveryDate) = (1, Monday.AddDays(days));
            }
            work.Remove<AllianceCampaign>(others.HomeAlliance);
            work.Remove<AllianceData>(others.HomeAlliance);
        });
        GoTo(day: 5, hour: 1);
        var settled = (await ada.Ask("GetAllianceSquad")).ToObject<AllianceSquadReply>()!.AllianceSquadData;
        Assert.Equal([hurt], settled.Players.Where(static player => player.InjuryID != 0).Select(static player => player.ID));
        GoTo(day: 5, hour: 20);
        var results = (await GetTable(ada, league)).CompletedMatch;
        Assert.All(others.Matches, match => Assert.Equal(MatchResult.WinBye, results[match.ID].AwayResult));
        server.Change(work => Assert.All(own.Matches, match =>
        {
            var played = work.Look<PlayedMatch>(match.ID);
            var eleven = new[] { played.Home, played.Away }.SelectMany(static side => side.Squad.LineUpPlayers).Select(static player => player.ID).ToList();
            Assert.DoesNotContain(hurt, eleven);
            Assert.Contains(fitAgain, eleven);
        }));

        GoTo(day: 6, hour: 20);
        Assert.InRange((await Look(ada, alliance)).CurrentTrophy, AllianceTrophy.FirstPriceTrophy, AllianceTrophy.FourthPriceTrophy);
        GoTo(day: 9, hour: 10);
        Assert.Equal(AllianceLeagueStatus.DraftingSquadPeriod, await GetPeriod(ada));
    }

    [Fact]
    public async Task It_takes_four_members_to_sign_up_and_to_be_drawn()
    {
        using var ada = await server.Register();
        var alliance = await Join(ada);
        var others = new Dictionary<Guid, AllianceMemberData>();
        // Nobody comes in by himself meanwhile.
        Change(own => (own.Captain, own.AutoAccept) = (ada.Login.ClubData.ID, false));
        GoTo(day: 0, hour: 10);
        Assert.False((await Look(ada, alliance)).JoinedAllianceLeague);
        Change(own =>
        {
            foreach (var (club, member) in own.Member.Where(member => member.Key != own.Captain).Skip(2).ToList())
            {
                others[club] = member;
                own.Member.Remove(club);
            }
        });
        Assert.Equal("not_enough_player_to_join", await ada.Fail("ParticipateAllianceLeague", new { AllianceID = alliance, Particepate = true }));
        Change(own => own.Member[others.First().Key] = others.First().Value);
        await ada.Ask("ParticipateAllianceLeague", new { AllianceID = alliance, Particepate = true });
        Change(own => own.Member.Remove(others.First().Key));
        GoTo(day: 2, hour: 10);
        Assert.Equal(AllianceLeagueStatus.None, await GetPeriod(ada));
        Assert.Equal("error_al_league_closed", await ada.Fail("ParticipateAllianceLeague", new { AllianceID = alliance, Particepate = true }));

        void Change(Action<AllianceData> change) => server.Change(work => change(work.Get<AllianceData>(alliance)));
    }

    /// <summary>He is sold after his nomination, then too many for one squad are; each time there are enough to play.</summary>
    [Fact]
    public async Task Members_choose_a_squad_together_and_who_is_sold_is_replaced()
    {
        using var ada = await server.Register();
        using var ben = await server.Register("ben", "Ben");
        var alliance = await Join(ada);
        await ben.Ask("JoinAlliance", new { AllianceID = alliance });
        Assert.Equal("error_al_league_gone", await ada.Fail("GetAllianceSquad"));
        GoTo(day: 2, hour: 10);
        var squad = (await ada.Ask("GetAllianceSquad")).ToObject<AllianceSquadReply>()!.AllianceSquadData;
        Assert.Empty(ValidationUtil.CheckSquad(squad));

        var (own, his) = (ada.Login.CricketSquadData!.Players[0].ID, ben.Login.CricketSquadData!.Players[0].ID);
        Assert.Equal("error_al_squad_player", await ada.Fail("AddPlayerToAllianceSquad", new { PlayerToAdd = his }));
        await ada.Ask("AddPlayerToAllianceSquad", new { PlayerToAdd = own });
        Assert.Equal("error_al_squad_player", await ada.Fail("AddPlayerToAllianceSquad", new { PlayerToAdd = own }));

        // Ben saves what he saw before Ada lent her player, and she what she saw before he saved.
        (squad.Batters[0], squad.Batters[1]) = (squad.Batters[1], squad.Batters[0]);
        var saved = (await ben.Ask("UpdateAllianceSquad", Save(squad))).ToObject<AllianceSquadReply>()!;
        Assert.Equal(squad.Batters, saved.AllianceSquadData.Batters);
        Assert.Contains(own, saved.AllianceSquadData.LineUp.Select(static slot => slot.PlayerID));
        Assert.Equal(ada.Login.ClubData.ID, saved.AllianceOriginalPlayerClub[own]);
        Assert.Equal("error_al_squad_changed", await ada.Fail("UpdateAllianceSquad", Save(squad)));

        server.Change(work => work.Get<SquadData>(ada.Login.ClubData.ID).RemovePlayer(own));
        server.Change(work =>
        {
            foreach (var club in saved.AllianceOriginalPlayerClub.Values.Distinct().Take(2))
                work.Get<SquadData>(club).Players.RemoveAll(player => saved.AllianceOriginalPlayerClub.ContainsKey(player.ID));
        });
        var after = (await ada.Ask("GetAllianceSquad")).ToObject<AllianceSquadReply>()!.AllianceSquadData;
        Assert.DoesNotContain(own, after.Players.Select(static player => player.ID));
        Assert.Empty(ValidationUtil.CheckSquad(after));
        GoTo(day: 5, hour: 1);
        Assert.Equal("save_alliance_squad_unavaliable", await ada.Fail("UpdateAllianceSquad", Save(after)));
    }

    [Fact]
    public async Task Who_is_sold_after_his_nomination_takes_no_other_out_of_his_place()
    {
        using var ada = await server.Register();
        await Join(ada);
        GoTo(day: 2, hour: 10);
        var before = (await ada.Ask("GetAllianceSquad")).ToObject<AllianceSquadReply>()!;
        var (squad, sold) = (before.AllianceSquadData, before.AllianceSquadData.Batters[3]);
        (squad.Batters[0], squad.Batters[10]) = (squad.Batters[10], squad.Batters[0]);
        await ada.Ask("UpdateAllianceSquad", Save(squad));
        server.Change(work => work.Get<SquadData>(before.AllianceOriginalPlayerClub[sold]).Players.RemoveAll(player => player.ID == sold));
        var after = (await ada.Ask("GetAllianceSquad")).ToObject<AllianceSquadReply>()!.AllianceSquadData;
        Assert.Empty(ValidationUtil.CheckSquad(after));
        Assert.Equal(squad.Batters.Where(player => player != sold), after.Batters.Where((_, place) => place != 3));
        Assert.All(squad.LineUp.Where(slot => slot.Role == SquadRole.Lineup && slot.PlayerID != sold),
            slot => Assert.Equal(slot.RegularLineUp, after.GetLineUp(slot.PlayerID)!.RegularLineUp));
    }

    [Fact]
    public async Task An_alliance_of_one_club_plays_also_with_its_injured()
    {
        using var ada = await server.Register();
        var alliance = await Join(ada);
        GoTo(day: 2, hour: 10);
        var league = (Guid)(await ada.Ask("GetAllianceLeagueStatus"))["AllianceLeagueID"]!;
        server.Change(work =>
        {
            var own = work.Get<AllianceData>(alliance);
            (own.Captain, own.AutoAccept) = (ada.Login.ClubData.ID, false);
            foreach (var club in own.Member.Keys.Where(club => club != own.Captain).ToList()) own.Member.Remove(club);
            foreach (var player in work.Get<SquadData>(own.Captain).Players.Take(8)) (player.InjuryID, player.injuryRecoveryDate) = (1, Monday.AddDays(9));
        });
        GoTo(day: 5, hour: 20);
        Assert.Equal(8, (await GetTable(ada, league)).CompletedMatch.Count);
    }

    private static object Save(SquadData squad) => new
    {
        Formation = squad.LineUp, squad.Revision, Tactics = squad.NewTactics,
        SubSquad = new { BattingList = squad.Batters, BowlerList = squad.Bolwers, WicketKeeperList = squad.WicketKeepers },
    };

    private static async Task<AllianceLeagueStatus> GetPeriod(TestClient client) =>
        (await client.Ask("GetAllianceLeagueStatus")).ToObject<AllianceLeagueStatusReply>()!.Status.GetCurrentPeriod;

    private static async Task<AllianceLeagueTableData> GetTable(TestClient client, Guid league) =>
        (await client.Ask("GetAllianceLeagueTable", new { AllianceLeagueID = league })).ToObject<AllianceLeagueTableReply>()!.AllianceLeagueTableData;

    private static async Task<AllianceData> Look(TestClient client, Guid alliance) =>
        (await client.Ask("GetAlliance", new { AllianceID = alliance })).ToObject<AlliancePageReply>()!.Alliance;

    private static async Task<Guid> Join(TestClient client)
    {
        var list = (await client.Ask("GetAllianceMember", new { ChannelName = "Asia 1" })).ToObject<AllianceListReply>()!.AllianceList;
        var open = list.First(static alliance => alliance is { AutoAccept: true, MinManagerLevelToJoin: <= 1, Member.Count: < 20 });
        await client.Ask("JoinAlliance", new { AllianceID = open.ID });
        return open.ID;
    }

    private void GoTo(int day, double hour) =>
        server.Clock.SetUtcNow(new DateTimeOffset(Monday.AddDays(day).AddHours(hour), TimeSpan.Zero));
}
