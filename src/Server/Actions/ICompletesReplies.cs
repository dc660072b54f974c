using Quendrix.Model.Wire;
using Quendrix.Server.Account;
using Quendrix.Server.Data;

namespace Quendrix.Server.Actions;

/// <summary>
/// Adds to replies what a request has changed beside what it was about, so that no action has to think of it. Found by itself.
/// <see cref="Work.Told"/> says what has happened.
/// </summary>
internal interface ICompletesReplies : IInOrder
{
    /// <summary>What the action has said itself stays.</summary>
    ServerReply Complete(ServerReply reply, Work work, ManagerAccount manager);
}
