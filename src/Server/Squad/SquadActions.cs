using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;
using Quendrix.Model.Wire;
using Quendrix.Server.Actions;
using Quendrix.Server.Training;

namespace Quendrix.Server.Squad;

/// <summary>The league squad: who plays, where and how.</summary>
public sealed class SquadActions : Feature
{
    /// <summary>Faults that no line-up can mend: they come from shirts and injuries.</summary>
    private static readonly ErrorType[] Tolerated =
        [ErrorType.Unitlist_DuplicatedShirtNumber, ErrorType.Unitlist_ReserveOrder, ErrorType.Unitlist_InjureNumber];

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
        var players = squad.Players.Select(player => player.ID).Order();
        Refusal.If(!formation.Select(slot => slot.PlayerID).Order().SequenceEqual(players), "error_squad_players");
        Refusal.If(tactics.Any(choice => !IsOption(choice.Key, choice.Value)), "error_squad_tactics");
        // Whoever isn't on the bench plays, so a made-up role would be a twelfth player.
        Refusal.If(formation.Exists(slot => !Enum.IsDefined(slot.Role)), "error_squad_rules");

        squad.LineUp = formation;
        squad.Batters = subSquad.BattingList;
        squad.Bolwers = subSquad.BowlerList;
        squad.WicketKeepers = subSquad.WicketKeeperList;
        foreach (var (tactic, option) in tactics) squad.NewTactics[tactic] = option;

        var wrong = ValidationUtil.CheckSquad(squad).Find(error => !Tolerated.Contains(error.type));
        Refusal.If(wrong != null, "error_squad_rules");
        Balance.Squads.Rate(squad, Club.ClubLevel);
        Work.Tell(new SquadSaved(ClubId));
        return new ServerReply();
    }

    private static bool IsOption(Guid tactic, string option) =>
        Balance.Tactics.All.Find(known => known.id == tactic)?.Choice.ContainsKey(option) == true;

    public sealed record SubSquad(List<Guid> BattingList, List<Guid> BowlerList, List<Guid> WicketKeeperList);
}
