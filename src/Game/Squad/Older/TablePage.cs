using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Game.Core;
using Quendrix.Game.Players;
using Quendrix.Game.Squad.LineUp;
using Quendrix.Game.Squad.Saving;
using Quendrix.Game.Ui.Carrying;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Squad.Moves;

namespace Quendrix.Game.Squad.Older;

/// <summary>
/// The whole squad in a table, which can be made as wide as the page. Beside it a card has the field on one side, and who bats and bowls
/// when on the other.
/// </summary>
public sealed class TablePage : BasePopup, IShowsModel
{
    private const float ContentShare = 8;
    private const float WidenSeconds = 0.2f;
    private const float RowSeconds = 0.15f;
    private const float SecondsBetweenRows = 0.06f;

    private readonly SquadEditor editor = new(UserManager.Instance.SquadManager);
    private readonly SquadTableContent table;
    private readonly ContentSwitch content;
    private readonly LeagueSquadSaving saving;
    private readonly ViewBanner banner = new();

    public TablePage()
    {
        saving = Add(new LeagueSquadSaving());
        table = new SquadTableContent(editor, PlayerViewPopup.Open, place: PositionColumn.Of(editor)) { Width = 0, Grow = 11 };
        PositionColumn.SortIn(table.Table, editor);
        var field = new SquadLineupField(editor, PlayerViewPopup.Open, OpenTactics) { Place = Place.Inside(new Insets(16)), FormationChanged = TellFormation };
        content = new ContentSwitch(field, new SubSquadContent(editor, ShadeRows) { Place = Place.Fill, Active = false })
        {
            Width = 0, Grow = ContentShare, Children = [banner],
        };
        table.Table.IsShaded = player => content.Holds(player);
        Frame = new PopupFrame(Localize("squad_table"), width: Math.Min(1800, Engine.Stage.Current.CanvasSize.X - 40), height: 1020)
        {
            Padding = default, Spacing = 0,
            Head =
            [
                new TextButton(Localize("wide_table"), Widen) { Weight = ButtonWeight.Glass },
                new TextButton(Localize("turn_over"), TurnOver) { Weight = ButtonWeight.Glass },
            ],
            Body =
            [
                new CarryArea<SquadSpot>
                {
                    Grow = 1, Flow = new RowFlow { Vertical = Align.Stretch },
                    Refusal = editor.WhyNot, AreSame = editor.AreSame, Carried = editor.Move, Picture = spot => SquadContent.PictureOf(editor, spot),
                    Hint = spot => SquadContent.HintAt(editor, spot), Children = [table, content],
                },
                new SaveSquadPanel(saving),
            ],
        };
    }

    public void ShowModel()
    {
        table.Show();
        content.Show();
    }

    /// <summary>Whoever leaves without saving has changed nothing.</summary>
    public override void Deactivate()
    {
        base.Deactivate();
        if (editor.Manager.IsDataChanged) saving.Cancel();
    }

    private void ShadeRows() => table.Table.Refresh();

    private void TurnOver()
    {
        content.SwitchContent();
        ShadeRows();
    }

    /// <summary>Over the card beside it, or back.</summary>
    private void Widen()
    {
        var (from, to) = content.Active ? (ContentShare, 0f) : (0f, ContentShare);
        content.Active = true;
        Animate(WidenSeconds, progress => content.Grow = float.Lerp(from, to, progress), EaseType.easeOutCubic, property: nameof(Widen), end: () =>
        {
            content.Active = to > 0;
            ShadeRows();
        });
    }

    private void TellFormation()
    {
        banner.Show(Localize(editor.IsPowerPlay ? "in_mode_powerplay" : "in_mode_regular"));
        table.Table.List.Offset = Vector2.Zero;
        // The rows come anew, one after another, in the order of the other formation.
        foreach (var (index, row) in table.Table.All<TableRow<PlayerData>>(includeHidden: false).OrderByDescending(static row => row.WorldRect.Y).Index())
        {
            row.Scale = new Vector2(1, 0);
            row.Animate(RowSeconds, progress => row.Scale = new Vector2(1, progress), EaseType.easeOutCubic, delay: index * SecondsBetweenRows);
        }
    }

    private void OpenTactics()
    {
        Dismiss();
        IPageMenu.Current!.OpenPage(Page.Squad, "tactics");
    }
}
