using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Players;
using Quendrix.Game.Squad.LineUp;
using Quendrix.Game.Squad.Saving;
using Quendrix.Game.Ui.Carrying;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Squad.Moves;

namespace Quendrix.Game.Squad.Older;

/// <summary>
/// The whole squad in a wide table. Beside it a card has the field on one side, and who bats and bowls when on the other.
/// </summary>
public sealed class TablePage : BasePopup, IShowsModel
{
    private readonly SquadTableContent table;
    private readonly ContentSwitch content;

    public TablePage()
    {
        var editor = new SquadEditor(UserManager.Instance.SquadManager);
        var saving = Add(new LeagueSquadSaving());
        table = new SquadTableContent(editor, PlayerViewPopup.Open) { Width = 0, Grow = 11 };
        content = new ContentSwitch(new SquadLineupField(editor, PlayerViewPopup.Open, OpenTactics) { Place = Place.Inside(new Insets(16)) },
            new SubSquadContent(editor) { Place = Place.Fill, Active = false })
        {
            Width = 0, Grow = 8,
        };
        Frame = new PopupFrame(Localize("squad_table"), width: Math.Min(1800, Engine.Stage.Current.CanvasSize.X - 40), height: 1020)
        {
            Padding = default, Spacing = 0,
            Head = [new TextButton(Localize("turn_over"), content.SwitchContent) { Weight = ButtonWeight.Glass }],
            Body =
            [
                new CarryArea<SquadSpot>
                {
                    Grow = 1, Flow = new RowFlow { Vertical = Align.Stretch },
                    Refusal = editor.WhyNot, Carried = editor.Move, Picture = spot => SquadContent.PictureOf(editor, spot),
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

    private void OpenTactics()
    {
        Dismiss();
        IPageMenu.Current!.OpenPage(Page.Squad, "tactics");
    }
}
