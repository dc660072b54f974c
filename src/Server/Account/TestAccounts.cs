using Quendrix.Server.Data;

namespace Quendrix.Server.Account;

/// <summary>The managers that load tests borrow, by the devices that they registered with.</summary>
[Kind("TestAccounts", CanBeLost = true)]
public sealed class TestAccounts
{
    /// <summary>A test that ended without a word has given them back by then.</summary>
    private static readonly TimeSpan LongestLoan = TimeSpan.FromMinutes(10);

    /// <summary>Until when each is lent.</summary>
    public Dictionary<string, DateTime> Loans { get; set; } = [];

    /// <summary>The first that is free. Only when none is there will be one more. Nobody can guess its device.</summary>
    public string Lend(DateTime now)
    {
        var device = Loans.FirstOrDefault(loan => loan.Value <= now).Key ?? $"{Guid.NewGuid()}";
        Loans[device] = now + LongestLoan;
        return device;
    }

    public bool Return(string device, DateTime now)
    {
        if (Loans.GetValueOrDefault(device) <= now) return false;
        Loans[device] = now;
        return true;
    }
}
