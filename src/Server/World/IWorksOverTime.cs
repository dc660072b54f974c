using Quendrix.Server.Actions;
using Quendrix.Server.Data;

namespace Quendrix.Server.World;

/// <summary>
/// Changes a manager's club while nobody looks. Found by itself, and asked to catch up before each request and before each of the club's
/// matches.
/// </summary>
internal interface IWorksOverTime : IInOrder
{
    /// <param name="time">Up to then; a match mustn't see what came after its start.</param>
    void Settle(Work work, Guid clubId, DateTime time);

    /// <summary>Asks all of them. Where one fails, the club plays on without.</summary>
    static void SettleAll(Work work, Guid clubId, DateTime time)
    {
        foreach (var worker in Implementations<IWorksOverTime>.All)
            work.Attempt($"{worker.GetType().Name} of club {clubId}", () => worker.Settle(work, clubId, time));
    }
}
