using System.Globalization;
using Quendrix.Model.Squad;

namespace Quendrix.Model.Players;

// What a squad says of one of its players.
partial class PlayerData
{
    /// <summary>His place from 1; 0 when he does not bat.</summary>
    public int GetBattingOrder(SquadData squad) => squad.Batters.IndexOf(ID) + 1;

    public SquadRole? GetSquadRole(SquadData squad) => squad.GetLineUp(ID)?.Role;

    public bool IsWicketKeeper(SquadData squad) => squad.WicketKeepers.Contains(ID);

    /// <summary>0 for the line-up, 1 for a substitute, 2 for the rest.</summary>
    public int GetRoleRank(SquadData squad) => GetSquadRole(squad) switch
    {
        SquadRole.Lineup => 0,
        var role when SquadData.IsSubstitute(role) => 1,
        _ => 2,
    };

    /// <summary>The place in the batting order, "1" to "11", else the position.</summary>
    public string GetBattingOrderOrRule(SquadData squad, IReadOnlyList<PositionData> positions) =>
        GetBattingOrder(squad) is > 0 and var place
            ? place.ToString(CultureInfo.InvariantCulture)
            : GetPositionText(squad, positions);

    /// <summary>The key of the regular position, else "SUB" or "RES".</summary>
    public string GetPositionText(SquadData squad, IReadOnlyList<PositionData> positions)
    {
        var slot = squad.GetLineUp(ID);
        if (!string.IsNullOrEmpty(slot?.RegularLineUp)) return PositionData.Find(positions, slot.RegularLineUp).PositionKey ?? "";
        if (SquadData.IsSubstitute(slot?.Role)) return "SUB";
        return SquadData.IsReserve(slot?.Role) ? "RES" : "Unknown";
    }

    /// <summary>Keeper, bowlers, batters, inner and outer field, then the bench slot by slot.</summary>
    public int GetPositionSortOrder(SquadData squad, IReadOnlyList<PositionData> positions)
    {
        var slot = squad.GetLineUp(ID);
        var position = PositionData.Find(positions, slot?.RegularLineUp);
        if (position.IsWicketKeeper) return 1;
        if (position.IsBowler) return 2;
        if (position.IsBatter) return 3;
        if (position.IsInField) return 4;
        if (position.IsOutField) return 5;
        return slot is not null && SquadData.IsReserveOrSubstitute(slot.Role) ? (int)slot.Role - 6 : 8;
    }
}
