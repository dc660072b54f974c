using Quendrix.Model.Squad;
using Quendrix.Model.Wire;
using Quendrix.Server.Actions;
using Quendrix.Server.Training;

namespace Quendrix.Server.Squad;

/// <summary>The league squad: who plays, where and how.</summary>
public sealed class SquadActions : Feature
{
    public ServerReply GetSquadData(Guid squadID)
    {
        CheckSquad(squadID);
        Condition.Settle(Squad, Now);
        TrainingDay.Open(Work, ClubId);
        return new ServerReply { CricketSquadData = Squad };
    }

    public ServerReply UpdateSquadData(List<UnitLineUp> formation, SubSquad subSquad, Dictionary<Guid, string> tactics)
    {
        CheckNotPlaying();
        var squad = Squad;
        new Arrangement(formation, subSquad, tactics).Apply(squad);
        Balance.Squads.Rate(squad, Club.ClubLevel);
        return new ServerReply();
    }

    public sealed record SubSquad(List<Guid> BattingList, List<Guid> BowlerList, List<Guid> WicketKeeperList);
}
