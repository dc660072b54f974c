using Quendrix.Game.Account;
using Quendrix.Game.Core;
using Quendrix.Game.Home.Menu;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Tests.Fixtures;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Scenes;
using Quendrix.Model.Account;
using Quendrix.Model.Club;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Players;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Tests.Home;

/// <summary>A game that shows its home page, whose server says what a test wants it to.</summary>
internal sealed class HomeGame : FixtureGame
{
    public ClubInfoData Opponent = new() { ID = Guid.NewGuid(), Name = "Harbour Lions", EmblemData = Emblem("R3") };

    public HomeGame(string language = "English")
    {
        Stage.Services.Preferences.Set("lang", language == "Thai" ? "TH" : "EN");
        Club.Name = "Riverside Rovers";
        Club.ActiveEmblemID = "R1";
        Club.Emblems["R1"] = Emblem("R1");
        Club.ClubLevel = 1;
        Answer("GetLeagueStatus", _ => new { LeagueStatus = new LeagueStatusModel { CurrentStatus = Status, LeagueEndTimeStamp = Begin.AddDays(20) } });
        Answer("GetLeagueStanding", static _ => null);
        Answer("GetMatchReport", _ => HasReport ? new { Success = true, MatchReportData = Report, MatchRewardData = Reward } : new { Success = false });
        Answer("GetHomePageMatchPreview", _ => KnowsNextMatch ? new { Success = true, HomePageMatchPreviewData = Preview } : new { Success = false });
        Stage.Scenes.Register(nameof(HomeScene), static () => new HomeScene());
    }

    public LeagueStatus Status { get; set; } = LeagueStatus.LeagueReady;

    /// <summary>False: the server refuses the preview.</summary>
    public bool KnowsNextMatch { get; set; } = true;

    public bool HasPlayed { get; set; } = true;

    /// <summary>The server knows what the last match was like.</summary>
    public bool HasReport { get; set; }

    /// <summary>When the next match begins, after 9 o'clock.</summary>
    public double NextMinute { get; set; } = 570;

    private HomePageData Preview => new()
    {
        MatchID = Matches[^1].ID, Time = Begin.AddMinutes(NextMinute), CurrentPosition = HasPlayed ? 3 : 0, StadiumName = "Riverside Oval",
        HomeClub = Side(Club.GetClubInfoData(), 680, [0, 0, MatchResult.Lose, 0, 0]),
        AwayClub = Side(Opponent, 588, [MatchResult.Lose, 0, MatchResult.Draw]),
    };

    private MatchReportData Report => new()
    {
        matchID = Matches[0].ID, manOfMatch = Guid.NewGuid(), homeTeam = Team(Club), awayTeam = Team(new ClubData { ID = Opponent.ID, Name = Opponent.Name! }),
        homeStats = { Result = MatchResult.WinNormal, Boundry4 = 4, Boundry6 = 3 },
        awayStats = { Result = MatchResult.Lose, Boundry4 = 12, Boundry6 = 9, BowlOut = 5, WicketsLost = 10 },
    };

    private MatchReward Reward => new()
    {
        ID = Guid.NewGuid(), ClubID = Club.ID, Money = 1250, TokenForWinMatch = 12, RestPack = 10, MoralePack = 3,
    };

    public void EndSeason()
    {
        (Status, HasPlayed) = (LeagueStatus.PreSeason, false);
        Club.Competitives.Clear();
    }

    /// <summary>As a manager sees it who has just founded his club.</summary>
    public void OpenHome()
    {
        if (HasPlayed)
            AddMatch(-60 * 22, 11, static match => match with
            {
                MatchDone = true, HomeScore = 168, HomeWicketLost = 6, HomePlayTime = new MatchTimeLine(0, 19, 6),
                AwayScore = 141, AwayWicketLost = 10, AwayPlayTime = new MatchTimeLine(1, 18, 3),
            });
        if (Club.Competitives.Count > 0) AddMatch(NextMinute, 12, static match => match);
        User.TutorialCheckPoint = TutorialManager.tutorialDoneCheckpointKey;
        Stage.Services.Preferences.Set(FacebookHelper.FACEBOOK_POPUP_REMINDER, User.ID.ToString());
        LogIn();
        Stage.Scenes.Load(nameof(HomeScene));
        Pass(0.3f);
        Settle();
    }

    public int CountPreviews() => Questions.Count(static question => question.Action == "GetHomePageMatchPreview");

    /// <param name="inSchedule">False: only the preview knows of it.</param>
    public void MoveNextMatch(double minutes, bool inSchedule)
    {
        NextMinute += minutes;
        if (inSchedule) Matches[^1] = Matches[^1] with { Time = Begin.AddMinutes(NextMinute) };
    }

    private static ClubEmblemData Emblem(string id) => new() { ID = id, EmblemParts = [] };

    private CricketHomePageMatchPreviewClubData Side(ClubInfoData club, float ability, List<MatchResult> results) => new()
    {
        ClubID = club.ID, ClubName = club.Name!, EmblemData = club.EmblemData, ClubCA = ability, ClubPercentCA = ability / 12,
        MatchHistories = HasPlayed ? results : [],
    };

    private void AddMatch(double minute, int day, Func<MatchData, MatchData> change)
    {
        Add(minute);
        Matches[^1] = change(Matches[^1] with { SeasonDay = day, HomeClub = Club.GetClubInfoData(), AwayClub = Opponent });
    }

    private static TeamData Team(ClubData club)
    {
        var player = new PlayerData { ID = Guid.NewGuid() };
        return new TeamData { Club = club, Squad = { Players = [player] }, MatchRating = { [player.ID] = 8 }, TrainBonus = { ["Gym"] = 5 } };
    }

    private sealed class HomeScene : GameScene
    {
        public HomeScene()
        {
            var menu = new MainMenu();
            Add(menu);
            Add(new TopMenu(menu));
        }

        protected override void OnStarted() => TopMenu.Instance!.Menu.OpenPage(Page.Home);
    }
}
