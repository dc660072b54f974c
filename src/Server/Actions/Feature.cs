using Newtonsoft.Json.Linq;
using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Squad;
using Quendrix.Model.Wire;
using Quendrix.Server.Account;
using Quendrix.Server.Data;
using Quendrix.Server.Finance;
using Quendrix.Server.World;

namespace Quendrix.Server.Actions;

/// <summary>
/// The actions of one feature. Each public method answers the action of its name: its parameters are the values sent, letter case
/// aside, and the members of what it returns are the reply. Changes to records are stored when it returns, undone when it throws.
/// </summary>
public abstract class Feature
{
    private Session session = null!;

    protected Work Work { get; private set; } = null!;

    protected DateTime Now => Work.Now;

    protected Guid UserId => Sender.User;

    protected Guid ClubId => Sender.Club;

    /// <summary>Who asks.</summary>
    protected ManagerAccount Account => Work.Get<ManagerAccount>(UserId);

    protected UserData User => Account.User;

    protected ClubData Club => Work.Get<ClubData>(ClubId);

    /// <summary>The club's league squad.</summary>
    protected SquadData Squad => Work.Get<SquadData>(ClubId);

    protected Purse Purse => new(Work, Account);

    private LeagueStatus SeasonStatus =>
        User.LeagueStartTimeStamp == default ? LeagueStatus.PreSeason : Work.Look<League>(Club.LeagueID).GetStatus(Now);

    private Session.Login Sender => session.Sender ?? throw new Refusal("Nobody has logged in here.");

    internal void Begin(Work work, Session session)
    {
        Work = work;
        this.session = session;
    }

    /// <summary>
    /// Refuses somebody who hasn't logged in, whose account has left his device, or who speaks for another manager or club.
    /// </summary>
    internal void CheckSender(JObject values, bool anyClub)
    {
        var sender = Sender;
        Refusal.If(Work.Look<ManagerAccount>(sender.User).Recoveries != sender.Recoveries, "error_moved_away");
        foreach (var (key, value) in values)
        {
            var expected = key.ToLowerInvariant() switch
            {
                "default_userid" or "userid" => sender.User,
                "clubid" when !anyClub => sender.Club,
                _ => (Guid?)null,
            };
            if (expected == null) continue;
            Refusal.If(!Guid.TryParse(value?.ToString(), out var sent) || sent != expected, $"\"{key}\" is somebody else.");
        }
    }

    /// <summary>Comes before the action: what that changes must not reach a match that is over, or a building that is finished.</summary>
    internal void SettleWorld()
    {
        GetMatches(ClubId);
        IWorksOverTime.SettleAll(Work, ClubId, Now);
    }

    /// <summary>Comes after the action.</summary>
    internal ServerReply Complete(ServerReply reply) =>
        Implementations<ICompletesReplies>.All.Aggregate(reply, (answer, news) =>
            Work.Attempt($"{news.GetType().Name} for club {ClubId}", () => news.Complete(answer, Work, Account), otherwise: answer));

    /// <summary>All matches of the club's league. Those that are over have a score.</summary>
    protected List<Match> GetMatches(Guid club) => new MatchDays(Work).Settle(Work.Look<ClubData>(club).LeagueID);

    /// <summary>Refuses when the squad in the request isn't the club's league squad.</summary>
    protected void CheckSquad(Guid squadID) =>
        Refusal.If(squadID != Work.Look<SquadData>(ClubId).ID, "This is another club's squad.");

    /// <summary>There is one, whatever for: a help, and no income.</summary>
    protected void TakeVideoOfDay()
    {
        Refusal.If(Now < User.NextVideo, "ads_not_available");
        User.NextVideo = Now.Date.AddDays(1);
        Work.Tell(new VideoWatched(ClubId));
    }

    /// <summary>Refuses unless the server was started for developers.</summary>
    protected void CheckForDevelopers() => Refusal.If(!Work.Options.DebugCalls, "This server isn't for developers.");

    /// <summary>Refuses in the minutes in which the next season is made up: clubs must stay as they are then.</summary>
    protected void CheckSeasonNotStarting() => Refusal.If(SeasonStatus == LeagueStatus.LeagueStarting, "cannot_modify_club_message");

    /// <summary>Refuses while the club's league rests.</summary>
    protected void CheckSeasonRunning() => Refusal.If(SeasonStatus != LeagueStatus.LeagueReady, "opens_in_season");

    /// <summary>Refuses while the club plays, and shortly before: the match needs the squad as it is.</summary>
    protected void CheckNotPlaying()
    {
        var matches = GetMatches(ClubId).Where(match => match.IsOf(ClubId));
        var clocks = matches.Select(match => new MatchClock(match.Time, Now, Balance.Squads.LiveMatch));
        Refusal.If(clocks.Any(clock => clock is { MatchLocked: true, MatchEnded: false }), "error_match_locked");
    }

    private protected Guesses Guesses => session.Guesses;

    private protected ErrorReports Reports => session.Reports;

    /// <summary>From now on the connection acts for this account.</summary>
    private protected void LogIn(ManagerAccount account)
    {
        session.Sender = new Session.Login(account.User.ID, account.ClubId, account.Recoveries);
        account.User.IpAddress = session.Address;
    }
}
