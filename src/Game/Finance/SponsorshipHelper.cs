/*
 * Decides whether the club still has to choose a sponsorship, which it must only while it is in a
 * league, and sends the choice to the server.
 */
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Model.Account;
using Quendrix.Model.Finance;

namespace Quendrix.Game.Finance;

/// <summary>The club's contract with a sponsor.</summary>
internal static class SponsorshipHelper
{
    private static ClubData Club => UserManager.Instance.ClubData!;

    /// <summary>
    /// A club with no League entry gets the default, Guid.Empty, and so counts as outside a league.
    /// </summary>
    public static bool IsInLeague => Club.Competitives.GetValueOrDefault(CompetitiveType.League) != Guid.Empty;

    public static bool NeedToSelectSponsorship => Club.SponsorshipSigned == SponsorshipOption.None && IsInLeague;

    public static ServerCall<SponsorshipReply> Register(SponsorshipOption option)
    {
        UIManager.inst!.RewardCounters?.StartUpdatingItemsAmount();
        return NetworkController.Instance.RegisterSponsorship(option).WithLoader();
    }
}
