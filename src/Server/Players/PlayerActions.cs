using Quendrix.Model.Account;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;
using Quendrix.Server.Live;

namespace Quendrix.Server.Players;

/// <summary>What everybody can know of players.</summary>
public sealed class PlayerActions : Feature
{
    [AnyClub]
    public PlayerViewReply GetPlayerView(Guid playerID, Guid clubID) => Show(Work, Club, playerID, clubID);

    /// <param name="viewer">Players are as good as his league makes them look.</param>
    internal static PlayerViewReply Show(Work work, ClubData viewer, Guid playerID, Guid clubID)
    {
        Refusal.If(!work.TryLook<SquadData>(clubID, out var squad) || !squad.IsInSquad(playerID), "error_player_gone");
        BotSeason.Settle(work, clubID);
        var (player, club) = (work.Look<SquadData>(clubID).GetPlayerData(playerID)!, work.Look<ClubData>(clubID));
        var view = PlayerViewData.Make(player, club.Name, Balance.Squads.Quality(viewer.ClubLevel), work.Now);
        return new PlayerViewReply(view, club.GetActiveJerseyData());
    }
}
