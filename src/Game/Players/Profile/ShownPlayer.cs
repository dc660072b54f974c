using Quendrix.Game.Core;
using Quendrix.Model.Club;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players.Profile;

/// <summary>The player whom a card is about. Of the manager's own ones it always tells the latest.</summary>
/// <param name="offer">How he can be had, if he is for sale.</param>
internal sealed class ShownPlayer(PlayerViewData view, ClubJerseyData? jersey, TransferOffer? offer)
{
    public TransferOffer? Offer => offer;

    public ClubJerseyData? Jersey => jersey;

    /// <summary>His record in the manager's squad; null for everybody else's player.</summary>
    public PlayerData? Own => offer is null ? Model.SquadData.GetPlayerData(view.ID) : null;

    public PlayerViewData View => Own is { } own
        ? PlayerViewData.Make(own, Model.ClubData!.Name, DataManager.Instance.Quality, DataManager.Instance.ServerTime)
        : view;

    private static UserManager Model => UserManager.Instance;
}
