using Newtonsoft.Json.Linq;
using Quendrix.Engine.Scenes;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Net;
using Quendrix.Harness;
using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Live;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Tests.Fixtures;

/// <summary>A game without pages at 9 o'clock, whose server knows the matches that a test gives it.</summary>
internal class FixtureGame : HeadlessWindow
{
    private readonly AnsweringServer server = new();

    public FixtureGame()
    {
        Club.Competitives[CompetitiveType.League] = Guid.NewGuid();
        Answer("GetFixture", _ => new { MyFixture = Matches.Where(match => match.IsOf(Club.ID)), LeagueFixture = Matches });
        Answer("GetMatchData", question => new { Success = true, MatchDataList = Matches.Where(match => IsAsked(question, match)) });
        Stage.Scenes.Register(nameof(Scene), static () => new Scene());
    }

    public ClubData Club { get; } = new() { ID = Guid.NewGuid(), Name = "Own" };

    public UserData User { get; } = new() { ID = Guid.NewGuid() };

    /// <summary>What the server knows.</summary>
    public List<MatchData> Matches { get; } = [];

    /// <summary>When the server was asked for what, in minutes after 9 o'clock.</summary>
    public List<(string Action, double Minute)> Questions { get; } = [];

    public MatchDataManager Fixtures => MatchDataManager.Instance;

    public DateTime Begin { get; } = new(2026, 3, 14, 9, 0, 0, DateTimeKind.Utc);

    public string SaveFile => Path.Combine(Folder, "Fixture", "Fixture.fhl");

    protected override bool AwaitsAnswer => Stage.Kept.First<NetworkController>() is { IsAsking: true };

    private double Minute => (Clock.GetUtcNow().UtcDateTime - Begin).TotalMinutes;

    /// <param name="answer">Gives null to refuse.</param>
    public void Answer(string action, Func<JObject, object?> answer) => server.Answers[action] = question =>
    {
        Questions.Add((action, Math.Round(Minute, 1)));
        return answer(question);
    };

    /// <param name="error">Why the server can't answer any more.</param>
    public void Refuse(string action, string error)
    {
        server.Answers.Remove(action);
        server.Errors[action] = error;
    }

    /// <summary>A match of the own club, or of two others.</summary>
    public Guid Add(double minute, CompetitiveType type = CompetitiveType.League, bool isOwn = true)
    {
        Matches.Add(new MatchData
        {
            ID = Guid.NewGuid(),
            LeagueType = type,
            Time = Begin.AddMinutes(minute),
            HomeClub = isOwn ? Club.GetClubInfoData() : new ClubInfoData { ID = Guid.NewGuid(), Name = "Home" },
            AwayClub = new ClubInfoData { ID = Guid.NewGuid(), Name = "Away" },
        });
        return Matches[^1].ID;
    }

    /// <summary>The server gets to know how a match ended.</summary>
    public void Finish(Guid match)
    {
        var index = Matches.FindIndex(known => known.ID == match);
        Matches[index] = Matches[index] with { MatchDone = true, HomeScore = 150 };
    }

    /// <summary>The game is started, or started again, and logs in.</summary>
    public void LogIn()
    {
        Stage.Scenes.LoadAlone(nameof(Scene));
        Frames(1);
        DataManager.Instance.Load(new LoginReply
        {
            ServerTime = Clock.GetUtcNow().UtcDateTime,
            LiveMatchConfig = new LiveMatchConfig { MatchDurationInMinute = 10, DisableRequestBeforeMatchStartInMinute = 2 },
            BaseCA = 600, QualityStarPercentIncreasePerLevel = 5, QualityStarPercentRange = 20,
        });
        (UserManager.Instance.UserData, UserManager.Instance.ClubData) = (User, Club);
        NetworkController.Instance.Servers[NetworkController.Instance.ServerSelect] = server.Address;
        NetworkController.Instance.StartNewConnection();
        Fixtures.ReloadFixtures();
        Settle();
    }

    /// <summary>Jumps to a moment, and on until the server has answered all questions.</summary>
    public void GoTo(double minute)
    {
        Clock.Advance(TimeSpan.FromMinutes(Math.Max(0, minute - Minute)));
        Settle();
    }

    public FixtureData GetFixture()
    {
        FixtureData? answer = null;
        Fixtures.GetFixture(fixtures => answer = fixtures);
        WaitUntil(() => answer is not null);
        return answer!.Value;
    }

    public override void Dispose()
    {
        base.Dispose();
        server.Dispose();
    }

    private static bool IsAsked(JObject question, MatchData match) =>
        question["SeasonMatchIDList"]!.Concat(question["AllianceMatchIDList"]!).Any(id => (Guid)id == match.ID);

    /// <summary>On until the server has answered all questions.</summary>
    public void Settle()
    {
        Frames(2);
        WaitUntil(() => !AwaitsAnswer);
        Frames(2);
    }
}
