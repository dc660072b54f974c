/*
 * Shows a list of players as numbered slots and keeps the slots from one PopulateData to the next:
 * missing ones are created, surplus ones only made inactive.
 */
using Quendrix.Engine.Layout;
using Quendrix.Game.Squad;
using Quendrix.Model.Players;

namespace Quendrix.Game.Alliance.Nominations;

/// <summary>An order of the alliance's squad: shirt after shirt.</summary>
internal sealed class SquadTable(SquadEditor editor, AlliancePlayerSlotUI.ROLE role) : Element
{
    private readonly List<AlliancePlayerSlotUI> playerSlots = [];

    /// <summary>Slots that are no longer needed wait for more players.</summary>
    public void PopulateData(IReadOnlyList<PlayerData> players)
    {
        while (playerSlots.Count < players.Count) playerSlots.Add(CreateNode());
        foreach (var (i, slot) in playerSlots.Index())
        {
            slot.Active = i < players.Count;
            if (slot.Active) slot.SetData(players[i], editor);
        }
    }

    private AlliancePlayerSlotUI CreateNode()
    {
        var slot = Add(new AlliancePlayerSlotUI());
        // The slot joins the list only after this method returns, so the first one gets 1.
        slot.SetOrder(playerSlots.Count + 1);
        slot.SetTag(role);
        // Reads the player at the press, since a reused slot may hold another one by then.
        slot.Clicked.Add(() => AllianceSquadUI.OpenCard(slot.Player!));
        return slot;
    }
}
