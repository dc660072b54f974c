using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Model.Players;

namespace Quendrix.Game.Squad.LineUp;

/// <summary>The eleven as bowlers, those who bowl best first. They are carried to the overs beside them.</summary>
internal sealed class GridLayoutBowlerField : Element
{
    private const int Columns = 3;

    private static readonly string[] rolesByBowling = ["BL", "AR", "BT"];

    private readonly BowlerPlayerUI[] bowlers;
    private readonly SquadEditor editor;

    public GridLayoutBowlerField(SquadEditor editor, Action<PlayerData> open)
    {
        this.editor = editor;
        Flow = new GridFlow { Cell = BowlerPlayerUI.Measure, Columns = Columns, Spacing = 16, Horizontal = Align.Center, Padding = new Insets(0, 8, 0, 0) };
        bowlers = [.. Enumerable.Range(0, 11).Select(_ => Add(new BowlerPlayerUI(editor)))];
        foreach (var bowler in bowlers) bowler.Clicked.Add(() => open(bowler.Player!));
    }

    public void Show()
    {
        var squad = editor.Squad;
        var players = squad.LineUpPlayers.OrderBy(static player => (uint)Array.IndexOf(rolesByBowling, player.Role))
            .ThenByDescending(static player => DataManager.Instance.Quality.GetStarFromCA(player.CA)).ThenBy(static player => player.ShirtNumber);
        foreach (var (bowler, player) in bowlers.Zip(players)) bowler.Show(player);
    }
}
