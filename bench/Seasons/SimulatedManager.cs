using Newtonsoft.Json.Linq;
using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Squad;
using Quendrix.Model.Wire;
using Quendrix.Server.Actions;

namespace Quendrix.Bench.Seasons;

/// <summary>Somebody who plays through the same requests as the game. This one only comes to begin the next season.</summary>
internal class SimulatedManager(ActionTable server, string name)
{
    private readonly Session session = new();

    public string Name => name;

    protected LoginReply Login { get; private set; } = new();

    protected ClubData Club => Login.ClubData;

    protected UserData User => Login.UserData;

    protected SquadData Squad => Login.CricketSquadData;

    public void Register() => Enter("AutoRegister", new { UID = name, ManagerName = name, SkipTutorial = true, MentorClubID = Guid.Empty });

    /// <summary>Early on a day, some hours before the match.</summary>
    public void Live(int day)
    {
        Enter("Authenticate", new { UID = name });
        if (day == 0)
        {
            Ask("UpdateSquadForNextSeason", new { SquadID = Squad.ID });
            Ask("ClaimTournamentReward");
            Enter("Authenticate", new { UID = name });
        }
        Work(day);
    }

    /// <summary>How the season went, on its last day.</summary>
    public SeasonResult Finish()
    {
        Enter("Authenticate", new { UID = name });
        var table = Ask("GetLeagueStanding")!.ToObject<LeagueStandingReply>()!;
        var own = table.LeagueStandingData.ClubDetail.Find(row => row.ClubID == Club.ID)!;
        return new SeasonResult(Club.ClubLevel, own.Won, own.CurrentPosition, User.money, Squad.AverageCAForLineup, Club.ManagerLevel, User.goldCoin);
    }

    protected virtual void Work(int day)
    {
    }

    /// <returns>Null when it was refused.</returns>
    protected JObject? Ask(string action, object? values = null)
    {
        var request = new NetworkCommunicationModel(action);
        if (values != null) request.AddValues(values);
        var reply = NetworkSerialization.Deserialize(server.Answer(NetworkSerialization.Serialize(request), session)).Values;
        return (bool)reply["IsSuccess"]! ? reply : null;
    }

    protected void Refresh() => Enter("Authenticate", new { UID = name });

    private void Enter(string action, object values) => Login = Ask(action, values)!.ToObject<LoginReply>()!;
}
