using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;
using Quendrix.Server.Actions;

namespace Quendrix.Server.Squad;

/// <summary>Who plays, where and how, as somebody wants to have it.</summary>
internal sealed record Arrangement(List<UnitLineUp> Formation, SquadActions.SubSquad Orders, Dictionary<Guid, string> Tactics)
{
    /// <summary>Faults that no line-up can mend: they come from shirts and injuries.</summary>
    private static readonly ErrorType[] Tolerated =
        [ErrorType.Unitlist_DuplicatedShirtNumber, ErrorType.Unitlist_ReserveOrder, ErrorType.Unitlist_InjureNumber];

    /// <summary>Refuses what is against the rules.</summary>
    public void Apply(SquadData squad)
    {
        var players = squad.Players.Select(static player => player.ID).Order();
        Refusal.If(!Formation.Select(static slot => slot.PlayerID).Order().SequenceEqual(players), "error_squad_players");
        Refusal.If(Tactics.Any(static choice => !IsOption(choice.Key, choice.Value)), "error_squad_tactics");
        // Whoever isn't on the bench plays, so a made-up role would be a twelfth player.
        Refusal.If(Formation.Exists(static slot => !Enum.IsDefined(slot.Role)), "error_squad_rules");

        squad.LineUp = Formation;
        squad.Batters = Orders.BattingList;
        squad.Bolwers = Orders.BowlerList;
        squad.WicketKeepers = Orders.WicketKeeperList;
        foreach (var (tactic, option) in Tactics) squad.NewTactics[tactic] = option;

        var wrong = ValidationUtil.CheckSquad(squad).Find(static error => !Tolerated.Contains(error.type));
        Refusal.If(wrong != null || squad.Bolwers.Exists(squad.WicketKeepers.Contains), "error_squad_rules");
    }

    private static bool IsOption(Guid tactic, string option) =>
        Balance.Tactics.All.Find(known => known.id == tactic)?.Choice.ContainsKey(option) == true;
}
