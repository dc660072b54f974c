using Quendrix.Model.Account;
using Quendrix.Model.Club;
using Quendrix.Server.Cup;
using Quendrix.Server.Data;
using Quendrix.Server.Events;
using Quendrix.Server.World;

namespace Quendrix.Server.Club;

/// <summary>Puts what a club has won into its cabinet.</summary>
internal sealed class Trophies : IHearsOf<SeasonEnded>, IHearsOf<CupEnded>
{
    public const int LastPlaceInLeague = 3;

    public void Hear(Work work, SeasonEnded season)
    {
        if (season.Place <= LastPlaceInLeague) Add(work, season.Club, TrophyKind.League, season.Place, season.Level, work.Now);
    }

    public void Hear(Work work, CupEnded cup)
    {
        if (cup.Place == 1) Add(work, cup.Club, TrophyKind.Cup, cup.Place, level: 0, cup.Time);
    }

    private static void Add(Work work, Guid clubId, TrophyKind kind, int place, int level, DateTime won)
    {
        var trophies = work.Get<ClubData>(clubId).Trophies;
        var trophy = trophies.Find(known => known.Kind == kind && known.Place == place);
        if (trophy == null) trophies.Add(trophy = new Trophy { Kind = kind, Place = place });
        trophy.Count++;
        trophy.Level = Math.Max(trophy.Level, level);
        trophy.Won = won;
        work.Tell(new CabinetFilled(clubId));
    }
}
