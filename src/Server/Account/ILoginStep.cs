using Quendrix.Model.Wire;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;

namespace Quendrix.Server.Account;

/// <summary>
/// Brings something of a manager up to date when he comes, and adds to what he is told then. Found by itself. His matches are settled
/// before.
/// </summary>
internal interface ILoginStep : IInOrder
{
    void Greet(Work work, ManagerAccount manager, LoginReply reply);
}
