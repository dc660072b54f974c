using Quendrix.Model.Account;
using Quendrix.Model.Wire;
using Quendrix.Server.Account;
using Quendrix.Server.Data;

namespace Quendrix.Server.Cup;

/// <summary>Wins in cups count for a day, and who has won one finds his prize.</summary>
internal sealed class CupLogin : ILoginStep
{
    public int Order => 20;

    public void Greet(Work work, ManagerAccount manager, LoginReply reply)
    {
        DailyBoard.Open(work, work.Get<ClubData>(manager.ClubId));
        new CupCalendar(work).EndCups();
    }
}
