using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Model.Account;
using Quendrix.Model.Club;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Club;

/// <summary>Changes the club's collection of jerseys, as <see cref="ClubEmblemHelper"/> does that of its emblems.</summary>
public static class ClubJerseyHelper
{
    /// <summary>All that the club owns.</summary>
    public static IEnumerable<ClubJerseyData> AvailableJerseys => Club.Jerseys.Values;

    private static ClubData Club => UserManager.Instance.ClubData!;

    /// <summary>Null without a club, and when it wears none of its jerseys.</summary>
    public static ClubJerseyData? GetCurrentJersey() =>
        UserManager.Instance.ClubData is { } club ? club.GetActiveJerseyData() : null;

    public static bool IsJerseyAvailable(string jerseyID) => Club.GetJerseyOwnedById(jerseyID) > 0;

    public static ServerCall<ActiveJerseyReply> UpdateCurrentJersey(string newJerseyID) =>
        NetworkController.Instance.SetActiveJersey(newJerseyID).Then(_ => Club.ActiveJersey = newJerseyID);

    /// <summary>Buys a jersey and wears it at once. The first custom one opens the whole choice of parts.</summary>
    public static ServerCall<ServerReply> AddNewJersey(ClubJerseyData jersey) =>
        ItemPurchase.Buy(jersey, NetworkController.Instance.AddJersey, static item => Club.Buy(item));

    /// <summary>Sells one, or throws it away.</summary>
    public static ServerCall<ServerReply> RemoveJersey(string jerseyID) =>
        NetworkController.Instance.RemoveJersey(jerseyID).Then(_ => Club.GiveUpJersey(jerseyID));
}
