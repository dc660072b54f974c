using Quendrix.Model.Account;
using Quendrix.Model.Players;

namespace Quendrix.Model.Squad;

/// <summary>Keeps one of the user's squads, with a working copy that takes all edits until they are saved or dropped.</summary>
public sealed partial class SquadManager(CompetitiveType competitiveType)
{
    private SquadData squadData = new();
    private SquadData? manipulateSquadData;

    /// <summary>The open squad page draws these parts anew. It listens only while it is open.</summary>
    public event Action<SquadParts>? Redraw;

    /// <summary>True at the first edit: the page offers to save and holds the user. False once it need not.</summary>
    public event Action<bool>? DataChanged;

    public CompetitiveType CompetitiveType => competitiveType;

    public bool IsDataChanged
    {
        get;
        private set
        {
            field = value;
            DataChanged?.Invoke(value);
        }
    }

    /// <summary>The stored squad. Storing another one drops all edits.</summary>
    public SquadData SquadData
    {
        get => squadData;
        set
        {
            squadData = value;
            UpdateSquadData();
        }
    }

    /// <summary>The working copy.</summary>
    public SquadData ManipulateSquadData
    {
        get => manipulateSquadData ??= SquadData.Clone(squadData);
        set => manipulateSquadData = value;
    }

    /// <summary>Takes the working copy anew from the stored squad.</summary>
    public void UpdateSquadData()
    {
        manipulateSquadData = null;
        IsDataChanged = false;
        Redraw?.Invoke(SquadParts.All);
    }

    /// <summary>Drops the edits made on the open page; without one, nothing.</summary>
    public void ReverseChange()
    {
        if (Redraw is not null) UpdateSquadData();
    }

    /// <summary>The working copy becomes the stored squad.</summary>
    public void ApplyChange() => SquadData = ManipulateSquadData;

    /// <summary>Keeps the edits, but no longer counts them as such.</summary>
    public void Reset() => IsDataChanged = false;

    public void CheckOpenSavePanel()
    {
        if (!IsDataChanged) IsDataChanged = true;
    }

    /// <summary>Stores the squad as the server has it now, and keeps the edits.</summary>
    public void Take(SquadData squad)
    {
        if (IsDataChanged) RenewCondition(squad);
        else SquadData = squad;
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
}
