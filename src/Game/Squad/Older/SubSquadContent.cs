using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Players;
using Quendrix.Game.Players.Table;
using Quendrix.Game.Squad.LineUp;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Squad.Moves;

namespace Quendrix.Game.Squad.Older;

/// <summary>The order of the batters, and who bowls which over.</summary>
internal sealed class SubSquadContent : Panel
{
    private readonly SquadEditor editor;
    private readonly PlayerTable batters;
    private readonly SquadBowlerOrderListTable overs;

    public SubSquadContent(SquadEditor editor)
    {
        this.editor = editor;
        batters = new PlayerTable(new("", 64, player => $"{player.GetBattingOrder(editor.Squad)}") { Style = Lettering.Strong },
            Columns.ShortName with { SortBy = null }, Columns.Role with { SortBy = null }, Columns.Condition with { SortBy = null })
        {
            RowHeight = 64, RowClicked = PlayerViewPopup.Open, SpotOf = player => new SquadSpot.Batter(editor.Squad.Batters.IndexOf(player.ID)),
        };
        overs = new SquadBowlerOrderListTable(editor, PlayerViewPopup.Open);
        Fill = Surface.Card;
        Flow = new ColumnFlow();
        Add(new TabPages((Localize("batting_order"), () => batters), (Localize("bowling_order"), () => overs)));
    }

    public void Show()
    {
        batters.Items = [.. editor.Squad.Batters.Select(editor.Squad.GetPlayerData).OfType<PlayerData>()];
        overs.Show();
    }
}
