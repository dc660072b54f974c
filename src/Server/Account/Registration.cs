using Quendrix.Model.Account;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Account;

/// <summary>Makes a manager with a club, a squad and a place in a league.</summary>
internal static class Registration
{
    /// <param name="nation">Null for any.</param>
    public static ManagerAccount Register(Work work, string device, string managerName, Homeland? nation)
    {
        var random = work.NewRandom();
        var maker = new ClubMaker(work, random) { TakenNicknames = new LeagueOffice(work).GetNicknames(level: 1) };
        var club = maker.MakeFirst(nation ?? random.Pick(Homeland.All), managerName);
        var league = new LeagueOffice(work).Join(club);
        var account = new ManagerAccount
        {
            ClubId = club.ID,
            Device = Secrets.HashDevice(device),
            User = new UserData
            {
                ID = random.NextId(),
                Name = managerName,
                Nationality = club.Country,
                CountryCode = club.Country,
                CountryTier = 1,
                JoinDate = work.Now,
                ItemCounts = Balance.Start.Items,
                ConstructionPlanTicket = Balance.Start.ConstructionPlans,
                LeagueStartTimeStamp = league.Start,
            },
        };
        work.Add(account.User.ID, account);
        work.SetName(NameKind.Device, account.Device, account.User.ID);
        work.SetName(NameKind.Manager, club.ID.ToString(), account.User.ID);
        return account;
    }
}
