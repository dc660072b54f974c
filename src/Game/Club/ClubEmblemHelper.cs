using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Net;
using Quendrix.Model.Account;
using Quendrix.Model.Club;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Club;

/// <summary>
/// Changes the club's collection of emblems. The model follows when the server has agreed; what is then said to the returned call
/// finds it up to date.
/// </summary>
public static class ClubEmblemHelper
{
    /// <summary>All that the club owns.</summary>
    public static IEnumerable<ClubEmblemData> AvailableEmblems => Club.Emblems.Values;

    private static ClubData Club => UserManager.Instance.ClubData!;

    /// <summary>Null without a club, and when it shows none of its emblems.</summary>
    public static ClubEmblemData? GetCurrentEmblem() =>
        UserManager.Instance.ClubData is { } club ? club.Emblems.GetValueOrDefault(club.ActiveEmblemID) : null;

    public static bool IsEmblemAvailable(string emblemID) => Club.GetEmblemOwnedById(emblemID) > 0;

    public static ServerCall<ActiveEmblemReply> UpdateCurrentEmblem(string newEmblemID) =>
        NetworkController.Instance.SetActiveEmblem(newEmblemID).Then(_ =>
        {
            Club.ActiveEmblemID = newEmblemID;
            ShowNewEmblem();
        });

    /// <summary>Buys an emblem and shows it at once. The first custom one opens the whole choice of parts.</summary>
    public static ServerCall<ServerReply> AddNewEmblem(ClubEmblemData emblem) =>
        ItemPurchase.Buy(emblem, NetworkController.Instance.AddEmblem, static item => Club.Buy(item)).Then(static _ => ShowNewEmblem());

    /// <summary>Sells one, or throws it away.</summary>
    public static ServerCall<ServerReply> RemoveEmblem(string emblemID) =>
        NetworkController.Instance.RemoveEmblem(emblemID).Then(_ => Club.GiveUpEmblem(emblemID));

    private static void ShowNewEmblem()
    {
        if (MatchDataManager.HasInstance) MatchDataManager.Instance.RefreshClubInfoDataInCachedFixture(Club.GetClubInfoData());
    }
}
