using Quendrix.Model.Players;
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

    /// <summary>He begins on the bench. There must be room for him.</summary>
    public void AddPlayer(PlayerData player)
    {
        var taken = LineUp.Select(slot => slot.Role);
        var bench = Enum.GetValues<SquadRole>().Where(role => IsReserveOrSubstitute(role)).Except(taken).First();
        Players.Add(player);
        LineUp.Add(new UnitLineUp { PlayerID = player.ID, Role = bench });
    }

    /// <summary>
    /// Takes a player out, and leaves a squad within the rules: somebody of his kind takes on all that he did on the field, and a reserve
    /// comes up to the substitutes.
    /// </summary>
    /// <returns>False, and nothing changes, when he isn't here or can't be spared.</returns>
    public bool RemovePlayer(Guid playerID)
    {
        if (GetPlayerData(playerID) is not { } player || Players.Count <= ValidationUtil.MIN_PLAYER_IN_SQUAD) return false;

        if (GetLineUp(playerID)?.Role == SquadRole.Lineup) SwapPlayers(playerID, FindSuccessor(player, IsReserveOrSubstitute));
        if (IsSubstitute(GetLineUp(playerID)?.Role)) SwapPlayers(playerID, FindSuccessor(player, IsReserve));
        LineUp.RemoveAll(slot => slot.PlayerID == playerID);
        Players.RemoveAll(player => player.ID == playerID);
        AutomatedValidationUtil.UnitlistRebuildRevSquadRole(this);
        AutomatedValidationUtil.ValidateSquad(this, ValidationUtil.CheckSquad(this));
        return true;
    }

    /// <summary>The bowler of the first over gets the place of the first bowler on the field.</summary>
    public void SetBowler(int over, Guid player)
    {
        CompleteOvers();
        if (over == 0) TakeFirstBowlersPlace(player);
        Bolwers[over] = player;
    }

    public void SwapOvers(int overA, int overB)
    {
        CompleteOvers();
        if (overA == 0 || overB == 0) TakeFirstBowlersPlace(Bolwers[int.Max(overA, overB)]);
        (Bolwers[overA], Bolwers[overB]) = (Bolwers[overB], Bolwers[overA]);
    }

    public void SwapBatters(Guid playerA, Guid playerB)
    {
        if (Batters.Contains(playerA) && Batters.Contains(playerB)) Swap(Batters, playerA, playerB);
    }

    /// <summary>
    /// Whoever bats already changes places with the one who is there; else all from there on bat later. Behind the last, nobody is.
    /// </summary>
    public void PlaceBatter(Guid player, int place)
    {
        if (place < Batters.Count && Batters.Contains(player))
        {
            SwapBatters(player, Batters[place]);
            return;
        }
        Batters.Remove(player);
        Batters.Insert(int.Min(place, Batters.Count), player);
    }

    /// <summary>The first over belongs to who stands in the first bowler's place.</summary>
    public void ClearOver(int over)
    {
        CompleteOvers();
        if (over > 0) Bolwers[over] = Guid.Empty;
    }

    /// <summary>Whoever of the eleven was left out bats last, and overs without a bowler go to those who bowl least.</summary>
    public void FillGaps()
    {
        Guid[] eleven = [.. LineUpPlayers.Select(static player => player.ID)];
        var bowlers = eleven.Except(WicketKeepers).ToList();
        Batters.AddRange(eleven.Except(Batters));
        for (var over = 0; over < Bolwers.Count; over++)
        {
            if (Bolwers[over] != Guid.Empty) continue;
            var (before, after) = (Bolwers.ElementAtOrDefault(over - 1), Bolwers.ElementAtOrDefault(over + 1));
            Bolwers[over] = bowlers.Where(player => player != before && player != after && CountOvers(player) < ValidationUtil.NUM_BOWL_20_BOWLER)
                .OrderBy(player => CountOvers(player) == 0).ThenBy(CountOvers).FirstOrDefault();
        }

        int CountOvers(Guid player) => Bolwers.Count(bowler => bowler == player);
    }

    /// <summary>Nobody bowls to himself: the keeper's overs go to the others.</summary>
    /// <returns>False when he has none.</returns>
    public bool RelieveKeeper()
    {
        if (!Bolwers.Exists(WicketKeepers.Contains)) return false;
        Bolwers = Bolwers.ConvertAll(bowler => WicketKeepers.Contains(bowler) ? Guid.Empty : bowler);
        FillGaps();
        return true;
    }

    /// <summary>An order that isn't one is made anew.</summary>
    private void CompleteOvers()
    {
        var isComplete = Bolwers.Count == ValidationUtil.NUM_REQUIRED_BOWLER_20 && Bolwers.TrueForAll(bowler => bowler == Guid.Empty || IsInSquad(bowler));
        if (!isComplete) AutomatedValidationUtil.SubsquadlistRebuildBowlerlist(this);
    }

    /// <summary>
    /// A player who can keep wicket is worth looking for among the reserves, too. Else a substitute comes, of the same role if possible. Injured
    /// players only when there is nobody else.
    /// </summary>
    private Guid FindSuccessor(PlayerData last, Func<SquadRole?, bool> isThere) => Players
        .Where(player => isThere(GetLineUp(player.ID)?.Role))
        .MaxBy(player => (player.InjuryID == 0, player.KeepsWicket == last.KeepsWicket, IsSubstitute(GetLineUp(player.ID)?.Role),
            player.GetRole() == last.GetRole(), player.CA))?.ID ?? Guid.Empty;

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
