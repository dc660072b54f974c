using Quendrix.Model.Players;
using Quendrix.Model.Squad.Moves;
using static Quendrix.Model.Squad.Moves.SquadSpot;

namespace Quendrix.Model.Squad;

// What the squad page does to the working copy. Whether a move is allowed is asked before.
partial class SquadManager
{
    /// <summary>The lists as saving sends them.</summary>
    public Dictionary<string, List<Guid>> GetCurrentSubSquadSetting() => new()
    {
        ["BattingList"] = ManipulateSquadData.Batters,
        ["BowlerList"] = ManipulateSquadData.Bolwers,
        ["WicketKeeperList"] = ManipulateSquadData.WicketKeepers,
    };

    /// <summary>Does what <see cref="SquadMoves"/> allowed.</summary>
    /// <param name="isPowerPlay">The formation on the field.</param>
    public void Move(SquadSpot from, SquadSpot to, bool isPowerPlay)
    {
        var moves = new SquadMoves(ManipulateSquadData, isPowerPlay);
        (from, to) = moves.Translate(from, to);
        var (player, other) = (moves.PlayerAt(from), moves.PlayerAt(to));
        switch (from, to)
        {
            case (Field, Field target) when other == default:
                MoveRegularFieldPosition(isPowerPlay, player, target.Position);
                break;
            case (Field, Field):
                SwapRegularFieldPosition(isPowerPlay, player, other);
                break;
            case (Bench, Bench):
                SwapPlayerRole(player, other);
                break;
            case (Field, Bench) or (Bench, Field):
                SwapFieldAndSubsPosition(player, other);
                break;
            case (Batter or Field, Batter target):
                PlaceBatter(player, target.Place);
                break;
            case (Bowler or Field, Over over):
                AssignBowlerOrder(player, over.Number);
                break;
            case (Over source, Over target):
                SwapBowlerOrder(source.Number, target.Number);
                break;
        }
    }

    public void UpdatePlayerData(PlayerData player) => ManipulateSquadData.UpdatePlayerData(player);

    public void SwapRegularFieldPosition(bool isPowerPlay, Guid playerA, Guid playerB) =>
        Edit(squad => squad.SwapPositions(isPowerPlay, playerA, playerB));

    public void MoveRegularFieldPosition(bool isPowerPlay, Guid player, string position) =>
        Edit(squad => squad.SetLineupPosition(player, position, isPowerPlay));

    public void SwapFieldAndSubsPosition(Guid playerA, Guid playerB) => Edit(squad => squad.SwapPlayers(playerA, playerB));

    /// <summary>Two players on the bench change slots.</summary>
    public void SwapPlayerRole(Guid playerA, Guid playerB) => Edit(squad => squad.SwapPlayers(playerA, playerB));

    public void SwapBattingOrder(Guid playerA, Guid playerB) => Edit(squad => squad.SwapBatters(playerA, playerB));

    /// <inheritdoc cref="SquadData.PlaceBatter"/>
    public void PlaceBatter(Guid player, int place) => Edit(squad => squad.PlaceBatter(player, place));

    /// <summary>Nobody bats or bowls there, until the manager chooses somebody or <see cref="SquadData.FillGaps"/> does.</summary>
    public void Clear(SquadSpot spot) => Edit(squad =>
    {
        if (spot is Batter batter) squad.Batters.RemoveAt(batter.Place);
        else if (spot is Over over) squad.ClearOver(over.Number);
    });

    /// <summary>Overs count from 0.</summary>
    public void SwapBowlerOrder(int overA, int overB) => Edit(squad => squad.SwapOvers(overA, overB));

    /// <summary>Overs count from 0.</summary>
    public void AssignBowlerOrder(Guid player, int over) => Edit(squad => squad.SetBowler(over, player));

    public void ChangeTactic(Guid tactic, string option) => Edit(squad => squad.NewTactics[tactic] = option);

    private void Edit(Action<SquadData> edit)
    {
        edit(ManipulateSquadData);
        IsDataChanged = true;
    }
}
