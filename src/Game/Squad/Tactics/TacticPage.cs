using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Squad.Saving;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Squad.Tactics;

/// <summary>All that the manager can tell his squad before a match.</summary>
public sealed class TacticPage : Column
{
    private const int Columns = 2;
    private const float Gap = 28;
    private const float HeadHeight = 110;
    private const float OptionHeight = 74;

    public TacticPage(SquadManager squad, SquadSaving saving) : base(Gap, new Insets(32, 24))
    {
        // Those with few options stand together, so that all options are equally high.
        var tactics = DataManager.Instance.NewTacticData.Where(SquadContentKey.Has).OrderBy(static tactic => tactic.Choice.Count).ToList();
        Add(new Element
        {
            Height = 0, Grow = 1, Flow = new RowsFlow { Spacing = Gap, Rows = RowsOf(Columns), HighRows = RowsOf(1) },
            Children = [.. tactics.Select(tactic => new TacticOption(squad, tactic) { Width = 0, Grow = 1 })],
        });
        Add(new SaveSquadPanel(saving, isOnGround: true) { Radius = 24 });

        (float, int)[] RowsOf(int count) =>
            [.. tactics.Chunk(count).Select(static row => (HeadHeight + row.Max(static tactic => tactic.Choice.Count) * OptionHeight, row.Length))];
    }
}
