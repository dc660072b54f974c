using BenchmarkDotNet.Attributes;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Fixtures.Lists;
using Quendrix.Harness;
using Quendrix.Model.Account;
using Quendrix.Model.Club;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Wire;
using SkiaSharp;

namespace Quendrix.Bench;

/// <summary>Opens a list of matches, and scrolls one. The matches of several leagues may cost no more than those of a few weeks.</summary>
[InProcess]
public class MatchLists
{
    private const int MatchesPerDay = 7;
    private const float Step = 30;

    private static readonly DateTime Start = new(2026, 3, 1, 18, 30, 0, DateTimeKind.Utc);

    private readonly SKCanvas canvas = new(new SKBitmap(1920, 1080));
    private HeadlessWindow window = null!;
    private ClubInfoData[] clubs = [];
    private MatchList list = null!;
    private float step = Step;

    [Params(20, 500)]
    public int Matches { get; set; }

    [GlobalSetup]
    public void Begin()
    {
        window = new HeadlessWindow();
        UserManager.Instance.UserData = new UserData { TutorialCheckPoint = UserData.TutorialDone };
        UserManager.Instance.ClubData = new ClubData { ID = Guid.NewGuid() };
        DataManager.Instance.Load(new LoginReply { ServerTime = Start.AddDays(Matches / MatchesPerDay / 2) });
        clubs =
        [
            UserManager.Instance.ClubData.GetClubInfoData(),
            .. Enumerable.Range(1, 13).Select(static number =>
                new ClubInfoData { ID = Guid.NewGuid(), Name = $"Club {number}", EmblemData = new ClubEmblemData { ID = $"R{number}", EmblemParts = [] } }),
        ];
        Open();
    }

    [Benchmark]
    public void Open()
    {
        list?.Destroy();
        list = window.Stage.Kept.Add(new MatchList("no_matches") { Place = Place.Fill });
        list.Items = MatchListItem.Group(Enumerable.Range(0, Matches).Select(Match), static match => match.Time.Date, "day");
        Show();
    }

    [Benchmark]
    public void Scroll()
    {
        var view = list.First<ScrollView>()!;
        if (view.VerticalPosition is <= 0 or >= 1) step = view.VerticalPosition >= 1 ? Step : -Step;
        view.Offset += new System.Numerics.Vector2(0, step);
        Show();
    }

    [GlobalCleanup]
    public void Close() => window.Dispose();

    private void Show()
    {
        window.Frames(1);
        window.Stage.Picture.Draw(canvas);
    }

    private MatchData Match(int number) => new()
    {
        ID = Guid.NewGuid(), LeagueType = CompetitiveType.League, SeasonDay = 1 + number / MatchesPerDay, Time = Start.AddDays(number / MatchesPerDay),
        HomeClub = clubs[number % clubs.Length], AwayClub = clubs[(number + 3) % clubs.Length],
        MatchDone = number < Matches / 2, HomeScore = 150, AwayScore = 100 + number % 80,
    };
}
