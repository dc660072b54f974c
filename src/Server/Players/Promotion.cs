using Quendrix.Model.Account;
using Quendrix.Model.Players;

namespace Quendrix.Server.Players;

/// <summary>Promoters make some of a club's players famous, for a price.</summary>
internal static class Promotion
{
    /// <summary>Ends it when its time is over. What it brought stays.</summary>
    public static void Settle(ClubData club, DateTime now)
    {
        if (club.Promoter.Working && club.Promoter.PromoterEndDate <= now) club.Promoter = new PromoterModel();
    }
}
