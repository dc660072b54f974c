/*
 * Tells whether the club has yet to choose its TV rights and whether an option is open to it, and
 * sends a choice or a cancellation to the server.
 */
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Model.Finance;

namespace Quendrix.Game.Finance;

/// <summary>The club's contract with a broadcaster.</summary>
internal static class TVRightsHelper
{
    /// <summary>
    /// Inclusive: on day 25 Gamble can still be taken, on day 26 or day 0 it can't, and a locked
    /// sponsorship rules it out on any day.
    /// </summary>
    private const int LastDayToGamble = 25;

    public static bool NeedToSelectTVRight => UserManager.Instance.ClubData!.CurrentTVRightOption == TVRightOption.None;

    /// <summary>A manager who gambles on his place needs most of a season for it.</summary>
    public static bool IsOptionAvailable(TVRightOption option) =>
        option != TVRightOption.Gamble || !DataManager.Instance.SponsorshipDetails.isLock
            && MatchDataManager.Instance.CurrentSeasonDay is >= 1 and <= LastDayToGamble;

    public static ServerCall<TVRightsReply> Register(TVRightOption option)
    {
        UIManager.inst!.RewardCounters?.StartUpdatingItemsAmount();
        return NetworkController.Instance.RegisterTVRight(option).WithLoader();
    }

    public static ServerCall<TVRightsReply> Cancel() => NetworkController.Instance.CancelTVRight().WithLoader();
}
