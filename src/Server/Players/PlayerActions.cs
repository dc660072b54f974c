using Quendrix.Model.Account;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Server.Actions;

namespace Quendrix.Server.Players;

/// <summary>What everybody can know of players.</summary>
public sealed class PlayerActions : Feature
{
    [AnyClub]
    public PlayerViewReply GetPlayerView(Guid playerID, Guid clubID)
    {
        var player = Work.TryGet<SquadData>(clubID, out var squad) ? squad.GetPlayerData(playerID) : null;
        Refusal.If(player == null, "error_player_gone");
        var club = Work.Look<ClubData>(clubID);
        var view = PlayerViewData.Make(player!, club.Name, Balance.Squads.Quality(Club.ClubLevel), Now);
        return new PlayerViewReply(view, club.GetActiveJerseyData());
    }
}
