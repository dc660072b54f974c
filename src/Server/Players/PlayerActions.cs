using Quendrix.Model.Account;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;

namespace Quendrix.Server.Players;

/// <summary>What everybody can know of players.</summary>
public sealed class PlayerActions : Feature
{
    [AnyClub]
    public PlayerViewReply GetPlayerView(Guid playerID, Guid clubID) => Show(Work, Club, playerID, clubID);

    /// <param name="viewer">Players are as good as his league makes them look.</param>
    internal static PlayerViewReply Show(Work work, ClubData viewer, Guid playerID, Guid clubID)
    {
        var player = work.TryLook<SquadData>(clubID, out var squad) ? squad.GetPlayerData(playerID) : null;
        Refusal.If(player == null, "error_player_gone");
        var club = work.Look<ClubData>(clubID);
        var view = PlayerViewData.Make(player!, club.Name, Balance.Squads.Quality(viewer.ClubLevel), work.Now);
        return new PlayerViewReply(view, club.GetActiveJerseyData());
    }
}
