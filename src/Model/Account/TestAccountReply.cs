using Quendrix.Model.Wire;

namespace Quendrix.Model.Account;

/// <summary>A manager lent to a load test.</summary>
public sealed record TestAccountReply(TestAccountReply.Account TestAccount) : ServerReply
{
    /// <param name="UID">The device with which the test logs in as this manager.</param>
    public sealed record Account(Guid ClubID, Guid AllianceID, string UID);
}
