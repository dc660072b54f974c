using BenchmarkDotNet.Attributes;
using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Fixtures.Lists;
using Quendrix.Model.Account;
using Quendrix.Model.Club;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Wire;

namespace Quendrix.Bench;

/// <summary>Opens a list of matches, and scrolls one. The matches of several leagues may cost no more than those of a few weeks.</summary>
[InProcess]
public class MatchLists : LongLists
{
    private const int MatchesPerDay = 7;

    private static readonly DateTime Start = new(2026, 3, 1, 18, 30, 0, DateTimeKind.Utc);

    private ClubInfoData[] clubs = [];

    [Params(20, 500)]
    public int Matches { get; set; }

    protected override void Prepare()
    {
        UserManager.Instance.UserData = new UserData { TutorialCheckPoint = UserData.TutorialDone };
        UserManager.Instance.ClubData = new ClubData { ID = Guid.NewGuid() };
        DataManager.Instance.Load(new LoginReply { ServerTime = Start.AddDays(Matches / MatchesPerDay / 2) });
        clubs =
        [
            UserManager.Instance.ClubData.GetClubInfoData(),
            .. Enumerable.Range(1, 13).Select(static number =>
                new ClubInfoData { ID = Guid.NewGuid(), Name = $"Club {number}", EmblemData = new ClubEmblemData { ID = $"R{number}", EmblemParts = [] } }),
        ];
    }

    protected override Element MakeList() => new FixtureView("no_matches")
    {
        Place = Place.Fill, Items = MatchListItem.Group(Enumerable.Range(0, Matches).Select(Match), static match => match.Time.Date, "day"),
    };

    private MatchData Match(int number) => new()
    {
        ID = Guid.NewGuid(), LeagueType = CompetitiveType.League, SeasonDay = 1 + number / MatchesPerDay, Time = Start.AddDays(number / MatchesPerDay),
        HomeClub = clubs[number % clubs.Length], AwayClub = clubs[(number + 3) % clubs.Length],
        MatchDone = number < Matches / 2, HomeScore = 150, AwayScore = 100 + number % 80,
    };
}
