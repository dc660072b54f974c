using Quendrix.Model.Account;
using Quendrix.Model.Strings;
using Quendrix.Model.Wire;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;

namespace Quendrix.Server.Account;

/// <summary>
/// Lends managers to load tests, so that a world doesn't grow with each test. Refused unless the server was started for
/// developers.
/// </summary>
public sealed class LoadTestActions : Feature
{
    [BeforeLogin]
    public TestAccountReply GetAvailableAccount()
    {
        CheckForDevelopers();
        var accounts = Work.GetOrAdd<TestAccounts>(Guid.Empty);
        var device = accounts.Lend(Now);
        var account = Find(device) ?? Registration.Register(Work, device, NameGenerator.GeneratePerson(Work.NewRandom()), nation: null);
        return new TestAccountReply(new TestAccountReply.Account(account.ClubId, Work.Look<ClubData>(account.ClubId).AllianceID, device));
    }

    [BeforeLogin]
    public ServerReply ReturnTestAccount(Guid clubID)
    {
        CheckForDevelopers();
        var accounts = Work.GetOrAdd<TestAccounts>(Guid.Empty);
        var device = accounts.Loans.Keys.FirstOrDefault(device => Find(device)?.ClubId == clubID);
        Refusal.If(device is null || !accounts.Return(device, Now), "It isn't lent.");
        return new ServerReply();
    }

    private ManagerAccount? Find(string device) =>
        Work.FindName(NameKind.Device, Secrets.HashDevice(device)) is { } user ? Work.Get<ManagerAccount>(user) : null;
}
