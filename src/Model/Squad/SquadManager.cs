using Quendrix.Model.Account;
using Quendrix.Model.Players;

namespace Quendrix.Model.Squad;

/// <summary>Keeps one of the user's squads, with a working copy that takes all edits until they are saved or dropped.</summary>
public sealed partial class SquadManager(CompetitiveType competitiveType)
{
    private SquadData squadData = new();
    private SquadData? manipulateSquadData;

    /// <summary>Players came or went while others were being moved, so the working copy was taken anew.</summary>
    public event Action? EditsLost;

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

    /// <summary>Stores the squad as the server has it now, and keeps the edits if it still has the same players.</summary>
    public void Take(SquadData squad)
    {
        if (!IsDataChanged) SquadData = squad;
        else if (HasSamePlayers(squad)) RenewCondition(squad);
        else
        {
            SquadData = squad;
            EditsLost?.Invoke();
        }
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

    private bool HasSamePlayers(SquadData squad) =>
        squad.Players.Select(static player => player.ID).ToHashSet().SetEquals(squadData.Players.Select(static player => player.ID));
}
