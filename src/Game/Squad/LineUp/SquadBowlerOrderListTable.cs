using Quendrix.Engine.Layout;
using Quendrix.Model.Players;

namespace Quendrix.Game.Squad.LineUp;

/// <summary>Who bowls which of the twenty overs.</summary>
internal sealed class SquadBowlerOrderListTable : Row
{
    private const int NUM_BOWLS = 20;

    private readonly BowlerPlayerSlotUI_OrderTag[] overs;

    /// <param name="canClear">Bowlers can be taken out of their overs.</param>
    public SquadBowlerOrderListTable(SquadEditor editor, Action<PlayerData> open, bool canClear = false) : base(20, new Insets(24, 20), vertical: Align.Stretch)
    {
        overs = [.. Enumerable.Range(0, NUM_BOWLS).Select(over => new BowlerPlayerSlotUI_OrderTag(editor, over, canClear))];
        foreach (var over in overs) over.Clicked.Add(() => open(over.Player!));
        foreach (var half in overs.Chunk(NUM_BOWLS / 2)) Add(new Column(8) { Width = 0, Grow = 1, Children = [.. half] });
    }

    public void Show()
    {
        foreach (var over in overs) over.Show();
    }
}
