using Quendrix.Model.Account;
using Quendrix.Model.Reports;
using Quendrix.Model.Squad;
using Quendrix.Model.Training;
using Quendrix.Server.Data;
using Quendrix.Server.Squad;
using Quendrix.Server.Training;
using Quendrix.Server.World;

namespace Quendrix.Server.Live;

/// <summary>Brings clubs to a match. Of club and manager they take along only what others may see.</summary>
internal sealed class Teams(Work work, DateTime time)
{
    private static Dictionary<string, int> NoTraining => TrainingRules.Bonuses.Keys.ToDictionary(static bonus => bonus, static _ => 0);

    public TeamData BringManagers(Guid club)
    {
        IWorksOverTime.SettleAll(work, club, time);
        var squad = work.Get<SquadData>(club);
        Condition.Settle(squad, time);
        return Bring(club, Selection.Pick(squad, time), TrainingExperience.GetBonuses(work, club));
    }

    /// <summary>The computer's players are always fresh.</summary>
    public TeamData BringBots(Guid club) => Bring(club, Selection.Pick(FormerTeams.Find(work, club, time), time), GetTraining(club));

    /// <summary>The club lends its name to players of others.</summary>
    public TeamData BringBorrowed(Guid club, SquadData squad) => Bring(club, Selection.Pick(squad, time), NoTraining);

    /// <summary>Enough of a computer's club to play for the score. It is the club's own, and not to be changed or kept.</summary>
    public TeamData ShowBots(Guid club) =>
        new() { Club = work.Look<ClubData>(club), Squad = FormerTeams.Find(work, club, time), TrainBonus = GetTraining(club) };

    private Dictionary<string, int> GetTraining(Guid bots) =>
        Neighbours.Find(work, bots)?.GetTraining(time, work.Look<ClubData>(bots).ClubLevel) ?? NoTraining;

    private TeamData Bring(Guid clubId, SquadData squad, Dictionary<string, int> training)
    {
        var club = work.Look<ClubData>(clubId);
        return new TeamData
        {
            User = new UserData { ID = clubId, Name = club.ManagerName, Nationality = club.Country },
            Club = SquadData.Clone(new ClubData
            {
                ID = club.ID,
                Name = club.Name,
                ClubLevel = club.ClubLevel,
                ManagerName = club.ManagerName,
                Country = club.Country,
                StadiumName = club.StadiumName,
                StadiumCapacity = club.StadiumCapacity,
                Ground = club.Ground,
                ActiveEmblemID = club.ActiveEmblemID,
                Emblems = Only(club.Emblems, club.ActiveEmblemID),
                ActiveJersey = club.ActiveJersey,
                Jerseys = Only(club.Jerseys, club.ActiveJersey),
            }),
            Squad = squad,
            TrainBonus = training,
        };
    }

    private static Dictionary<string, T> Only<T>(Dictionary<string, T> items, string id) =>
        items.TryGetValue(id, out var item) ? new() { [id] = item } : [];
}
