using Quendrix.Model.Squad.SquadValidation;

namespace Quendrix.Model.Squad;

// Edits that keep slots, overs, batting order and keeper in step.
partial class SquadData
{
    /// <summary>
    /// Two players on the field change places. The keeper and the first bowler stand alike in both formations, and who
    /// takes their place takes on their task.
    /// </summary>
    public void SwapPositions(bool isPowerPlay, Guid playerA, Guid playerB)
    {
        if (GetLineUp(playerA) is not { } a || GetLineUp(playerB) is not { } b) return;

        bool isFirstBowler = Bolwers is [var first, ..] && (first == playerA || first == playerB);
        bool isKeeper = WicketKeepers.Contains(playerA) || WicketKeepers.Contains(playerB);
        bool isBoth = isFirstBowler || isKeeper;
        if (isBoth || !isPowerPlay) (a.RegularLineUp, b.RegularLineUp) = (b.RegularLineUp, a.RegularLineUp);
        if (isBoth || isPowerPlay) (a.PowerPlayLineUp, b.PowerPlayLineUp) = (b.PowerPlayLineUp, a.PowerPlayLineUp);

        bool isBowlerToKeep = isKeeper && Bolwers.Contains(WicketKeepers.Contains(playerA) ? playerB : playerA);
        if (isFirstBowler || isBowlerToKeep) Swap(Bolwers, playerA, playerB);
        Swap(WicketKeepers, playerA, playerB);
    }

    /// <summary>Each takes on all that the other does: slot, positions, overs, batting order and keeping.</summary>
    public void SwapPlayers(Guid playerA, Guid playerB)
    {
        SwapSlots(playerA, playerB);
        Swap(Bolwers, playerA, playerB);
        Swap(Batters, playerA, playerB);
    }

    /// <summary>The bowler of the first over gets the place of the first bowler on the field.</summary>
    public void SetBowler(int over, Guid player)
    {
        FillOvers();
        if (over == 0) TakeFirstBowlersPlace(player);
        Bolwers[over] = player;
    }

    public void SwapOvers(int overA, int overB)
    {
        FillOvers();
        if (overA == 0 || overB == 0) TakeFirstBowlersPlace(Bolwers[int.Max(overA, overB)]);
        (Bolwers[overA], Bolwers[overB]) = (Bolwers[overB], Bolwers[overA]);
    }

    public void SwapBatters(Guid playerA, Guid playerB)
    {
        if (Batters.Contains(playerA) && Batters.Contains(playerB)) Swap(Batters, playerA, playerB);
    }

    /// <summary>Overs that nobody bowls yet hold an empty id.</summary>
    private void FillOvers()
    {
        while (Bolwers.Count < ValidationUtil.NUM_REQUIRED_BOWLER_20) Bolwers.Add(Guid.Empty);
    }

    private void TakeFirstBowlersPlace(Guid player)
    {
        if (LineUp.Find(slot => slot.RegularLineUp == ValidationUtil.FIELD_BL) is { } first) SwapSlots(player, first.PlayerID);
    }

    private void SwapSlots(Guid playerA, Guid playerB)
    {
        if (GetLineUp(playerA) is not { } a || GetLineUp(playerB) is not { } b) return;
        (a.PlayerID, b.PlayerID) = (playerB, playerA);
        Swap(WicketKeepers, playerA, playerB);
    }

    private static void Swap(List<Guid> ids, Guid a, Guid b)
    {
        for (int i = 0; i < ids.Count; i++) ids[i] = ids[i] == a ? b : ids[i] == b ? a : ids[i];
    }
}
