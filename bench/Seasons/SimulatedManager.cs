using Newtonsoft.Json.Linq;
using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Squad;
using Quendrix.Model.Wire;
using Quendrix.Server.Account;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;
using Quendrix.Server.Live;
using Quendrix.Server.World;

namespace Quendrix.Bench.Seasons;

/// <summary>Somebody who plays through the same requests as the game. This one only comes to begin the next season.</summary>
internal class SimulatedManager(ActionTable server, Store store, string name)
{
    private static readonly TimeSpan TimeToMatch = TimeSpan.FromMinutes(40);

    private readonly Session session = new(new Guesses(), new ErrorReports(), address: "");

    public string Name => name;

    protected LoginReply Login { get; private set; } = new();

    // The game hears of these with each reply. Looking them up spares thousands of logins.
    protected ClubData Club => Look<ClubData>(Login.ClubData.ID);

    protected UserData User => store.Run(work => work.ManagerOf(Login.ClubData.ID)!.User);

    protected SquadData Squad => Look<SquadData>(Login.ClubData.ID);

    public void Register() => Enter("AutoRegister", new { UID = name, ManagerName = name, SkipTutorial = true, MentorClubID = Guid.Empty });

    /// <summary>A day: some time before the match of the day, and after it.</summary>
    public void Live(int day, DaysClock clock)
    {
        var morning = clock.Now;
        Enter("Authenticate", new { UID = name });
        if (day == 0)
        {
            Ask("UpdateSquadForNextSeason", new { SquadID = Squad.ID });
            Ask("ClaimTournamentReward");
            Enter("Authenticate", new { UID = name });
        }
        Work(day);
        clock.Now = morning.Add(TimeToMatch);
        Relax();
        clock.Now = morning;
    }

    /// <summary>How the season went, on its last day.</summary>
    public SeasonResult Finish()
    {
        Enter("Authenticate", new { UID = name });
        var table = Ask("GetLeagueStanding")!.ToObject<LeagueStandingReply>()!;
        var own = table.LeagueStandingData.ClubDetail.Find(row => row.ClubID == Club.ID)!;
        var (played, close) = CountMatches();
        return new SeasonResult(Club.ClubLevel, own.Won, own.CurrentPosition, User.money, Squad.AverageCAForLineup, Club.ManagerLevel, User.goldCoin,
            User.healthPacks, played, close, CountLevelsToBuild());
    }

    private int CountLevelsToBuild() => Club.Ground.Where(building => !Login.GroundConfig.IsFacilityDisabled(building.Key))
        .Sum(building => Login.GroundConfig.GetMaxLevel(building.Key) - building.Value);

    private (int All, int Close) CountMatches() => store.Run(work =>
    {
        var club = work.Look<ClubData>(Login.ClubData.ID);
        var matches = work.Look<Schedule>(club.LeagueID).Matches.FindAll(match => match.IsRecorded && match.IsOf(club.ID))
            .ConvertAll(match => work.Look<PlayedMatch>(match.ID).Log);
        return (matches.Count, matches.Count(CloseFinish.Had));
    });

    /// <summary>After the match of the day.</summary>
    protected virtual void Relax()
    {
    }

    protected virtual void Work(int day)
    {
    }

    /// <returns>Null when it was refused.</returns>
    protected JObject? Ask(string action, object? values = null)
    {
        var request = new NetworkCommunicationModel(action);
        if (values != null) request.AddValues(values);
        var reply = NetworkSerialization.Deserialize(server.Answer(NetworkSerialization.Serialize(request), session).AsTask().GetAwaiter().GetResult()).Values;
        return (bool)reply["IsSuccess"]! ? reply : null;
    }

    private T Look<T>(Guid id) where T : class => store.Run(work => work.Look<T>(id));

    private void Enter(string action, object values) => Login = Ask(action, values)!.ToObject<LoginReply>()!;
}
