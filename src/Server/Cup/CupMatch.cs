using Quendrix.Model.Account;
using Quendrix.Model.Reports;
using Quendrix.Model.Squad;
using Quendrix.Model.Training;
using Quendrix.Server.Data;
using Quendrix.Server.Live;

namespace Quendrix.Server.Cup;

/// <summary>Plays a cup match, and tires the players who were in it. It brings no money of its own: one can play again and again.</summary>
internal static class CupMatch
{
    public static PlayedMatch Play(Work work, Guid club, CupDraw draw)
    {
        var match = new PlayedMatch
        {
            ID = draw.Match,
            Type = CompetitiveType.Cup,
            Competition = draw.Cup,
            Time = work.Now,
            Home = new Teams(work, work.Now).BringManagers(club),
            Away = new TeamData
            {
                User = new UserData { ID = draw.Opponent.ID, Name = draw.Opponent.ManagerName, Nationality = draw.Opponent.Country },
                Club = draw.Opponent,
                Squad = draw.Squad,
                TrainBonus = TrainingRules.Bonuses.Keys.ToDictionary(static bonus => bonus, static _ => 0),
            },
        };
        match.Play();
        Tire(work.Get<SquadData>(club), match);
        return match;
    }

    private static void Tire(SquadData squad, PlayedMatch match)
    {
        foreach (var (id, effort) in match.Log.Home.Players.Zip(match.Log.Home.Effort))
        {
            if (squad.GetPlayerData(id) is { } player) player.Condition = Math.Max(0, player.Condition - effort * Balance.Cups.Effort);
        }
    }
}
