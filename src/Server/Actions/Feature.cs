using Newtonsoft.Json.Linq;
using Quendrix.Model.Accounts;
using Quendrix.Model.Squads;
using Quendrix.Server.Accounts;
using Quendrix.Server.Data;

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

    /// <summary>Who asks.</summary>
    protected Account Account => Work.Get<Account>(session.UserId ?? throw new Refusal("Please log in first."));

    protected UserData User => Account.User;

    protected ClubData Club => Work.Get<ClubData>(Account.ClubId);

    /// <summary>The club's league squad.</summary>
    protected SquadData Squad => Work.Get<SquadData>(Account.ClubId);

    /// <summary>Refuses when the squad in the request isn't the club's league squad.</summary>
    protected void CheckSquad(Guid squadID) => Refusal.If(squadID != Squad.ID, "This is another club's squad.");

    /// <summary>Refuses somebody who hasn't logged in, or who speaks for another manager or club.</summary>
    internal void CheckSender(JObject values, bool anyClub)
    {
        var account = Account;
        foreach (var (key, value) in values)
        {
            Refusal.If(IsNamed(key, "default_userID", "userID") && !Is(value, account.User.ID), "You are logged in as somebody else.");
            Refusal.If(!anyClub && IsNamed(key, "clubID") && !Is(value, account.ClubId), "This is another manager's club.");
        }
    }

    internal void Begin(Work work, Session session)
    {
        Work = work;
        this.session = session;
    }

    /// <summary>From now on the connection acts for this account.</summary>
    private protected void LogIn(Account account) => session.UserId = account.User.ID;

    private static bool IsNamed(string key, params ReadOnlySpan<string> names)
    {
        foreach (var name in names)
            if (name.Equals(key, StringComparison.OrdinalIgnoreCase)) return true;
        return false;
    }

    private static bool Is(JToken? value, Guid id) => Guid.TryParse((string?)value, out var sent) && sent == id;
}
