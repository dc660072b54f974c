using Quendrix.Game.Core;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.Moves;

namespace Quendrix.Game.Squad;

/// <summary>One of the manager's squads while he changes it, in the formation that he looks at.</summary>
public sealed class SquadEditor(SquadManager manager)
{
    public SquadManager Manager => manager;

    /// <summary>The working copy.</summary>
    public SquadData Squad => manager.ManipulateSquadData;

    public bool IsPowerPlay { get; set; }

    /// <summary>Shirts show how fit and happy their players are, in place of what they can do.</summary>
    public bool ShowsCondition { get; set; }

    private SquadMoves Moves => new(Squad, IsPowerPlay);

    public PlayerData? PlayerAt(SquadSpot spot) => Squad.GetPlayerData(Moves.PlayerAt(spot));

    /// <inheritdoc cref="SquadMoves.SpotOf"/>
    public SquadSpot? SpotOf(PlayerData player) => Moves.SpotOf(player.ID);

    /// <summary>A player in the list of all is the one on the field.</summary>
    public bool AreSame(SquadSpot one, SquadSpot other) =>
        one == other || (one is SquadSpot.Row || other is SquadSpot.Row) && PlayerAt(one) is { } player && player == PlayerAt(other);

    /// <summary>In a few words; null when the player at one place may go to the other, empty when nobody would expect it.</summary>
    public string? WhyNot(SquadSpot from, SquadSpot to)
    {
        if (Moves.WhyNot(from, to) is not { } refusal) return null;
        if (refusal == MoveRefusal.Unrelated) return "";
        var text = Localize(refusal.Reason);
        return Squad.GetPlayerData(refusal.Player) is { } player ? $"{text} ({player.ShirtNumber})" : text;
    }

    public void Clear(SquadSpot spot)
    {
        manager.Clear(spot);
        UserManager.Instance.TellChange();
    }

    public void Move(SquadSpot from, SquadSpot to)
    {
        manager.Move(from, to, IsPowerPlay);
        UserManager.Instance.TellChange();
    }
}
