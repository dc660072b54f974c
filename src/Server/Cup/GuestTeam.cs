using Quendrix.Model.Account;
using Quendrix.Model.Squad;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Cup;

/// <summary>The players of clubs that only come to play cups. They are the same each time, and as good as their opponent needs.</summary>
internal static class GuestTeam
{
    private const int Players = 16;

    /// <param name="strength">The average ability of the eleven who play.</param>
    /// <param name="leagueLevel">Of the club that they meet.</param>
    public static SquadData Make(Work work, ClubData guest, float strength, int leagueLevel)
    {
        var random = Fate.Of(guest.ID, "squad");
        var players = new PlayerMaker(random).MakeSquad(Homeland.Find(guest.Country)!, leagueLevel, Balance.Newcomers.BestOfManager, Players);
        var squad = SquadBuilder.Build(players, work.Now, random.NextId());
        squad.NewTactics = Balance.Tactics.Usual;
        var factor = strength / squad.LineUpPlayers.Average(static player => player.CA);
        foreach (var player in players)
        {
            PlayerMaker.Grow(player, factor);
            player.Condition = Balance.Cups.OpponentCondition;
        }
        Balance.Squads.Rate(squad, leagueLevel);
        return squad;
    }
}
