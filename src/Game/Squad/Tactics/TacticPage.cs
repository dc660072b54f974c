using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Squad.Saving;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Squad.Tactics;

/// <summary>All that the manager can tell his squad before a match.</summary>
public sealed class TacticPage : Column
{
    private const int Columns = 2;

    /// <summary>A card's head and edges are as high as so many options.</summary>
    private const float HeadRows = 1.5f;

    public TacticPage(SquadManager squad, SquadSaving saving) : base(28, new Insets(32, 24))
    {
        // Those with few options stand together, so that all options are equally high.
        foreach (var row in DataManager.Instance.NewTacticData.Where(TacticTexts.Has).OrderBy(static tactic => tactic.Choice.Count).Chunk(Columns))
        {
            Add(new Row(28, vertical: Align.Stretch)
            {
                Height = 0, Grow = HeadRows + row.Max(static tactic => tactic.Choice.Count), Children = [.. row.Select(tactic => new TacticOption(squad, tactic) { Width = 0, Grow = 1 })],
            });
        }
        Add(new Panel { Radius = 24, ClipsChildren = true, Flow = new ColumnFlow(), Children = [new SaveSquadPanel(saving)] });
    }
}
