using Quendrix.Model.Wire;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;

namespace Quendrix.Server.Account;

/// <summary>What developers ask for from within the game. Refused unless the server was started for them.</summary>
public sealed class DebugActions : Feature
{
    private const int LongestJump = 31 * 24 * 60;

    /// <summary>The device forgets its account, so that the next start of the game begins with a new manager.</summary>
    public ServerReply Debug_Reset()
    {
        CheckForDevelopers();
        Work.FreeName(NameKind.Device, Account.Device, UserId);
        Account.Device = "";
        if (Account.Facebook.Length > 0) Work.FreeName(NameKind.Facebook, Account.Facebook, UserId);
        return new ServerReply();
    }

    public ServerReply ResetCondition(Guid squadId)
    {
        CheckForDevelopers();
        Refusal.If(squadId != Squad.ID, "It is another club's squad.");
        foreach (var player in Squad.Players) player.Condition = 100;
        return new ServerReply { CricketSquadData = Squad };
    }

    /// <summary>All that is due until then happens when somebody next looks. There is no way back.</summary>
    public ServerReply Debug_MoveTime(int minutes)
    {
        CheckForDevelopers();
        Refusal.If(minutes is <= 0 or > LongestJump, "Time goes forward only, by a month at most.");
        Work.Get<Calendar>(Guid.Empty).MinutesAhead += minutes;
        return new ServerReply();
    }
}
