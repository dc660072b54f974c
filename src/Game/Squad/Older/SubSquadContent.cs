using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Players;
using Quendrix.Game.Players.Table;
using Quendrix.Game.Squad.LineUp;
using Quendrix.Game.Ui.Carrying;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Squad.Moves;
using Quendrix.Model.Squad.SquadValidation;

namespace Quendrix.Game.Squad.Older;

/// <summary>The order of the batters, and who bowls which over. Places can be emptied, and filled again from the squad.</summary>
internal sealed class SubSquadContent : Panel
{
    private readonly SquadEditor editor;
    private readonly PlayerTable batters;
    private readonly SquadBowlerOrderListTable overs;
    private readonly TabPages pages;

    /// <summary>Below the last batter, while somebody of the eleven has no turn.</summary>
    private readonly CarrySpot nextTurn = new()
    {
        Height = 64, IsVacant = true, CatchesPointer = true, Flow = new RowFlow { Padding = new Insets(28, 0) },
        Children = [new Label { Text = Localize("batter_wanted"), Style = Lettering.Note }],
    };

    /// <param name="turned">Told when the other list is seen.</param>
    public SubSquadContent(SquadEditor editor, Action turned)
    {
        this.editor = editor;
        batters = new PlayerTable(new("", 64, player => $"{player.GetBattingOrder(editor.Squad)}") { Style = Lettering.Strong },
            Columns.ShortName with { SortBy = null }, Columns.Role with { SortBy = null }, Columns.Condition with { SortBy = null },
            TableColumn<PlayerData>.Of("", 56, () => new ClearButton(editor), (button, player) => button.Spot = SpotOf(player)))
        {
            RowHeight = 64, RowClicked = PlayerViewPopup.Open, SpotOf = SpotOf,
        };
        batters.Add(nextTurn);
        overs = new SquadBowlerOrderListTable(editor, PlayerViewPopup.Open, canClear: true);
        Fill = Surface.Card;
        Flow = new ColumnFlow();
        Add(pages = new TabPages((Localize("batting_order"), () => batters), (Localize("bowling_order"), () => overs)));
        pages.Tabs.Changed.Add(_ => turned());
    }

    /// <summary>He bats, or he bowls; the keeper can't.</summary>
    public bool Holds(PlayerData player) => pages.Current == batters
        ? editor.Squad.Batters.Contains(player.ID)
        : editor.Squad.Bolwers.Contains(player.ID) || player.IsWicketKeeper(editor.Squad);

    public void Show()
    {
        batters.Items = [.. editor.Squad.Batters.Select(editor.Squad.GetPlayerData).OfType<PlayerData>()];
        nextTurn.Spot = new SquadSpot.Batter(editor.Squad.Batters.Count);
        nextTurn.Active = editor.Squad.Batters.Count < ValidationUtil.NUM_REQUIRED_LINEUP;
        overs.Show();
    }

    private SquadSpot.Batter SpotOf(PlayerData player) => new(editor.Squad.Batters.IndexOf(player.ID));

    /// <summary>Takes a batter out of the order.</summary>
    private sealed class ClearButton : IconButton
    {
        public ClearButton(SquadEditor editor) : base("close", size: 40)
        {
            Weight = ButtonWeight.Outlined;
            Clicked.Add(() => editor.Clear(Spot!));
        }

        public SquadSpot? Spot { get; set; }
    }
}
