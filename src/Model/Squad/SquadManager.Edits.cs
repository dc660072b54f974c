using Quendrix.Model.Players;

namespace Quendrix.Model.Squad;

// What the squad page does to the working copy. Whether a move is allowed is asked before.
partial class SquadManager
{
    private const SquadParts BowlersAndOvers = SquadParts.Bowlers | SquadParts.Overs;

    /// <summary>The lists as saving sends them.</summary>
    public Dictionary<string, List<Guid>> GetCurrentSubSquadSetting() => new()
    {
        ["BattingList"] = ManipulateSquadData.Batters,
        ["BowlerList"] = ManipulateSquadData.Bolwers,
        ["WicketKeeperList"] = ManipulateSquadData.WicketKeepers,
    };

    public void UpdatePlayerData(PlayerData player) => ManipulateSquadData.UpdatePlayerData(player);

    public void SwapRegularFieldPosition(bool isPowerPlay, Guid playerA, Guid playerB) =>
        Edit(squad => squad.SwapPositions(isPowerPlay, playerA, playerB), BowlersAndOvers);

    public void MoveRegularFieldPosition(bool isPowerPlay, Guid player, string position) =>
        Edit(squad => squad.SetLineupPosition(player, position, isPowerPlay));

    public void SwapFieldAndSubsPosition(Guid playerA, Guid playerB) =>
        Edit(squad => squad.SwapPlayers(playerA, playerB), BowlersAndOvers | SquadParts.BattingOrder);

    /// <summary>Two players on the bench change slots.</summary>
    public void SwapPlayerRole(Guid playerA, Guid playerB) => Edit(squad => squad.SwapPlayers(playerA, playerB));

    public void SwapBattingOrder(Guid playerA, Guid playerB) => Edit(squad => squad.SwapBatters(playerA, playerB));

    /// <summary>Overs count from 0.</summary>
    public void SwapBowlerOrder(int overA, int overB) =>
        Edit(squad => squad.SwapOvers(overA, overB), OversAndField(int.Min(overA, overB)));

    /// <summary>Overs count from 0.</summary>
    public void AssignBowlerOrder(Guid player, int over) =>
        Edit(squad => squad.SetBowler(over, player), OversAndField(over));

    public void ChangeTactic(Guid tactic, string option) => Edit(squad => squad.NewTactics[tactic] = option);

    private static SquadParts OversAndField(int over) => over == 0 ? SquadParts.Overs | SquadParts.Field : SquadParts.Overs;

    private void Edit(Action<SquadData> edit, SquadParts changed = 0)
    {
        edit(ManipulateSquadData);
        if (changed != 0) Redraw?.Invoke(changed);
        CheckOpenSavePanel();
    }
}
