using Quendrix.Model.Squad;
using Quendrix.Server.Data;

namespace Quendrix.Server.Live;

/// <summary>
/// The teams that a club of the computer's has had this season, each until it signed another player. Its earlier matches are played again with
/// them when somebody wants a report.
/// </summary>
[Kind("FormerTeams", CanBeLost = true)]
public sealed class FormerTeams
{
    /// <summary>The oldest first.</summary>
    public List<FormerTeam> Teams { get; set; } = [];

    internal static void Keep(Work work, Guid club) =>
        work.GetOrAdd<FormerTeams>(club).Teams.Add(new FormerTeam(work.Now, Selection.Pick(work.Look<SquadData>(club), work.Now)));

    internal static SquadData Find(Work work, Guid club, DateTime time) =>
        work.LookOrNew<FormerTeams>(club).Teams.Find(team => time < team.Until)?.Squad ?? work.Look<SquadData>(club);
}
