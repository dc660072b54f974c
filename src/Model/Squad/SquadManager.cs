using Quendrix.Model.Account;
using Quendrix.Model.Players;
using Quendrix.Model.Squad.Sharing;
using Quendrix.Model.Squad.SquadValidation;

namespace Quendrix.Model.Squad;

/// <summary>Keeps one of the user's squads, with a working copy that takes all edits until they are saved or dropped.</summary>
public sealed partial class SquadManager(CompetitiveType competitiveType)
{
    private SquadData squadData = new();
    private SquadData? manipulateSquadData;

    /// <summary>Players came or went while others were being moved. Told whether the edits could be kept.</summary>
    public event Action<bool>? PlayersChanged;

    /// <summary>Whom the manager lets go himself, while the server does it: that is no news to him.</summary>
    public Guid Leaving { private get; set; }

    public CompetitiveType CompetitiveType => competitiveType;

    /// <summary>There are edits to save or to drop.</summary>
    public bool IsDataChanged { get; private set; }

    /// <summary>The stored squad. Storing another one drops all edits.</summary>
    public SquadData SquadData
    {
        get => squadData;
        set
        {
            squadData = value;
            ReverseChange();
        }
    }

    /// <summary>The working copy.</summary>
    public SquadData ManipulateSquadData => manipulateSquadData ??= SquadData.Clone(squadData);

    /// <summary>Drops all edits.</summary>
    public void ReverseChange() => (manipulateSquadData, IsDataChanged) = (null, false);

    /// <summary>The edits become part of the stored squad. All else stays as the server last told it.</summary>
    public void ApplyChange()
    {
        var edited = ManipulateSquadData;
        (squadData.LineUp, squadData.NewTactics) = (edited.LineUp, edited.NewTactics);
        (squadData.Batters, squadData.Bolwers, squadData.WicketKeepers) = (edited.Batters, edited.Bolwers, edited.WicketKeepers);
        ReverseChange();
    }

    /// <summary>Stores the squad as the server has it now, and keeps the edits as far as they still make sense.</summary>
    public void Take(SquadData squad)
    {
        if (!IsDataChanged)
        {
            SquadData = squad;
            return;
        }
        var edited = ManipulateSquadData;
        var isNews = Missing(squad, edited).Count > 0 || Missing(edited, squad).Exists(player => player.ID != Leaving);
        var isKept = Follow(edited, squad);
        if (isKept) RenewCondition(squad);
        else SquadData = squad;
        if (isNews || !isKept) PlayersChanged?.Invoke(isKept);
    }

    /// <summary>
    /// Somebody has lent players while the squad is edited: they wait on the bench. All else that was saved meanwhile is joined when the edits
    /// are saved, see <see cref="Merge"/>.
    /// </summary>
    public void TakeNewcomers(SquadData saved)
    {
        foreach (var player in Missing(saved, squadData))
        {
            // It still holds those who have left meanwhile. They make room when he saves.
            if (squadData.IsFull(ValidationUtil.MAX_PLAYER_IN_SQUAD)) return;
            squadData.AddPlayer(player);
            if (!ManipulateSquadData.IsInSquad(player.ID)) ManipulateSquadData.AddPlayer(player.Copy());
        }
    }

    /// <summary>Somebody else has saved the squad while it was edited here. Nothing changes until the outcome is taken over.</summary>
    /// <returns>Null when it has so many other players now that the edits make no sense any more.</returns>
    public SquadMerge? Merge(SquadData saved)
    {
        var (known, edited) = (SquadData.Clone(squadData), SquadData.Clone(ManipulateSquadData));
        return Follow(known, saved) && Follow(edited, saved) ? new SquadMerge(known, edited, saved) : null;
    }

    /// <summary>Stores the squad as the server has it now, and goes on with other edits.</summary>
    public void Take(SquadData squad, SquadData edited)
    {
        SquadData = squad;
        var copy = ManipulateSquadData;
        (copy.LineUp, copy.NewTactics) = (edited.LineUp, edited.NewTactics);
        (copy.Batters, copy.Bolwers, copy.WicketKeepers) = (edited.Batters, edited.Bolwers, edited.WicketKeepers);
        IsDataChanged = true;
    }

    /// <summary>Goes on with edits from before the game was started anew, as far as they still make sense.</summary>
    public void GoOn(SquadData edited)
    {
        if (Follow(edited, squadData)) Take(squadData, edited);
    }

    /// <summary>Stores a player as the server has him now, and keeps the edits.</summary>
    public void UpdatePlayer(PlayerData player)
    {
        squadData.UpdatePlayerData(player);
        manipulateSquadData?.UpdatePlayerData(player);
    }

    /// <summary>Stores a squad whose players have regained condition, and keeps the edits.</summary>
    public void RenewCondition(SquadData squad)
    {
        squadData = squad;
        if (manipulateSquadData is null) return;
        manipulateSquadData.Players = SquadData.Clone(squad.Players);
        manipulateSquadData.LastUpdatedCondition = squad.LastUpdatedCondition;
    }

    /// <summary>Gives a squad the players whom another has, and leaves the rest of it as it is.</summary>
    /// <returns>False when it is another squad altogether, or the rules don't allow it.</returns>
    private static bool Follow(SquadData squad, SquadData other)
    {
        var (left, come) = (Missing(squad, other), new Queue<PlayerData>(Missing(other, squad)));
        if (left.Count > squad.Players.Count / 2) return false;
        foreach (var gone in left)
        {
            if (squad.Players.Count <= ValidationUtil.MIN_PLAYER_IN_SQUAD && come.TryDequeue(out var successor)) squad.AddPlayer(successor);
            if (!squad.RemovePlayer(gone.ID)) return false;
        }
        if (squad.Players.Count + come.Count > ValidationUtil.MAX_PLAYER_IN_SQUAD) return false;
        foreach (var player in come) squad.AddPlayer(player);
        return true;
    }

    /// <summary>Those of one squad who aren't in the other.</summary>
    private static List<PlayerData> Missing(SquadData squad, SquadData other) =>
        squad.Players.FindAll(player => !other.IsInSquad(player.ID));
}
