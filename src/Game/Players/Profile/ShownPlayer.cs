using Quendrix.Game.Core;
using Quendrix.Model.Club;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players.Profile;

/// <summary>The player whom a card is about. Of the manager's own ones it always tells the latest.</summary>
internal sealed class ShownPlayer(PlayerViewData view, ClubJerseyData? jersey)
{
    /// <summary>How he can be had, if he is for sale.</summary>
    public TransferOffer? Offer { get; init; }

    /// <summary>He plays for an alliance. All that concerns it is what he can; the rest is up to his club.</summary>
    public bool IsLent { get; init; }

    public ClubJerseyData? Jersey => jersey;

    /// <summary>His record in the manager's squad; null for everybody else's player.</summary>
    public PlayerData? Own => Offer is null && !IsLent ? Model.SquadData.GetPlayerData(view.ID) : null;

    public PlayerViewData View => Own is { } own
        ? PlayerViewData.Make(own, Model.ClubData!.Name, DataManager.Instance.Quality, DataManager.Instance.ServerTime)
        : view;

    private static UserManager Model => UserManager.Instance;
}
