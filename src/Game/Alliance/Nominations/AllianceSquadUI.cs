/*
 * Shows the alliance's squad in two views that take turns in the same room: the field beside tabs
 * with the batting, bowling and bench orders, and the table of lenders. One SquadEditor on the
 * alliance's squad manager serves the field and the four order tables, while the lender table
 * reads UserManager itself. The constructor only builds the elements; ShowModel fills them and has
 * to run again after each change of the squad or of the editor's mode.
 */
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Alliance.Playoffs;
using Quendrix.Game.Core;
using Quendrix.Game.Players;
using Quendrix.Game.Squad;
using Quendrix.Game.Squad.LineUp;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using static Quendrix.Game.Alliance.Nominations.AlliancePlayerSlotUI;

namespace Quendrix.Game.Alliance.Nominations;

/// <summary>
/// The alliance's squad once it is settled: where everybody stands, who bats and bowls when, and which club has lent whom.
/// </summary>
internal sealed class AllianceSquadUI : Element, IShowsModel
{
    /// <summary>
    /// Also part of the room's lower inset, 84 + 24 = 108, so the content makes way when the foot
    /// grows.
    /// </summary>
    private const float FootHeight = 84;
    private const float FadeSeconds = 0.3f;

    private readonly SquadEditor editor = new(UserManager.Instance.AllianceSquadManager);
    private readonly SquadLineupField squadLineupField;
    private readonly AllianceSquadTableUI squadTable = new() { Grow = 1 };
    private readonly SquadTable battingOrderTable, bowlerListTable, subTable, resTable;
    private readonly Element squadLineUpGroup;
    private readonly Card squadPlayerTableGroup;
    private readonly IconButton modeButton;

    public AllianceSquadUI(Action back)
    {
        (battingOrderTable, bowlerListTable) = (new(editor, ROLE.BATMAN), new(editor, ROLE.BOWLER));
        (subTable, resTable) = (new(editor, ROLE.SUB), new(editor, ROLE.RES));
        squadLineupField = new SquadLineupField(editor, OpenCard, openTactics: null) { Place = Place.Fill };
        modeButton = new IconButton("show_condition", SwitchMode) { Hint = Localize("hint_field_view"), Place = Place.BottomRight(0, 0, 60, 60) };
        var room = Place.Inside(new Insets(32, 136, 32, FootHeight + 24));
        Add(new BarLine(Localize("drafting_team")) { Back = back });
        Add(squadLineUpGroup = new Element
        {
            Place = room, Flow = new RowsFlow { Spacing = 28, Rows = [(900, 2)], HighRows = [(880, 1), (940, 1)] },
            Children =
            [
                new Element { Width = 836, Grow = 836, Children = [squadLineupField, modeButton] },
                new Card { Width = 992, Grow = 992, Body = [SquadTableTab()] },
            ],
        });
        // Both groups have the same place, so one has to be inactive. The field is shown first, in
        // line with the first segment of the foot.
        Add(squadPlayerTableGroup = new Card { Place = room, Active = false, Body = [squadTable] });
        Add(new Panel
        {
            Place = Place.Bottom(FootHeight), Fill = Surface.DarkFoot, Flow = new RowFlow { Spacing = 16, Padding = new Insets(32, 0) },
            Children =
            [
                new Label
                {
                    Text = LeagueDays.TellSettled(), Style = Lettering.Medium with { Color = Ink.White }, SmallestSize = Lettering.Smallest,
                }, new Gap(),
                new Segments(Localize("lineup"), Localize("al_who_lends")) { Changed = { OnSwitchViewMode } },
            ],
        });
    }

    /// <summary>
    /// Fills the hidden view as well, so OnSwitchViewMode can swap the groups without loading
    /// anything.
    /// </summary>
    public void ShowModel()
    {
        var squad = editor.Squad;
        squadLineupField.Show();
        squadTable.PopulatePlayerTable();
        battingOrderTable.PopulateData(GetPlayerDataList(squad.Batters));
        bowlerListTable.PopulateData(GetPlayerDataList(squad.Bolwers));
        subTable.PopulateData(GetBench(static role => SquadData.IsSubstitute(role)));
        resTable.PopulateData(GetBench(static role => SquadData.IsReserve(role)));
    }

    /// <summary>
    /// Static, so that the slots of SquadTable can use it too. The card needs the lender's ID
    /// beside the player's; for a player without an entry in the lender map a press does nothing.
    /// </summary>
    internal static void OpenCard(PlayerData player)
    {
        if (UserManager.Instance.AllianceOriginalPlayerClub.TryGetValue(player.ID, out var lender)) PlayerViewPopup.Open(player.ID, lender);
    }

    /// <summary>
    /// The tables are fields and not made inside the page functions, so ShowModel can fill them
    /// whichever tab is open. Substitutes and reserves share the last page.
    /// </summary>
    private TabPages SquadTableTab() => new(
        (Localize("batsmen"), () => Scrolled(battingOrderTable)), (Localize("bowlers"), () => Scrolled(bowlerListTable)),
        (Localize("substitutes"), () => Scrolled(subTable, resTable)));

    private static ScrollView Scrolled(params SquadTable[] tables)
    {
        foreach (var table in tables) table.Flow = new GridFlow { Cell = Measure, Spacing = 12, Horizontal = Align.Stretch };
        return new ScrollView { Content = new Column(24, new Insets(24, 20)) { Children = [.. tables] } };
    }

    /// <summary>
    /// Keeps the order of the IDs. An ID for which the squad has no player data is dropped by
    /// OfType, and those behind it move up: of three batters with the second unknown, the third
    /// lands in slot 2.
    /// </summary>
    private List<PlayerData> GetPlayerDataList(List<Guid> players) => [.. players.Select(editor.Squad.GetPlayerData).OfType<PlayerData>()];

    /// <summary>
    /// Picks the bench from the whole line-up by role. Sorting follows the values of SquadRole, and
    /// since OrderBy is stable, slots of equal role stay in line-up order.
    /// </summary>
    private List<PlayerData> GetBench(Func<SquadRole?, bool> isThere) =>
        GetPlayerDataList([.. editor.Squad.LineUp.Where(slot => isThere(slot.Role)).OrderBy(static slot => slot.Role).Select(static slot => slot.PlayerID)]);

    private void SwitchMode()
    {
        // The mode lives in the editor that the field and all slots share, so ShowModel has to
        // follow, or they would go on showing the old one.
        editor.ShowsCondition = !editor.ShowsCondition;
        // Names the mode that the next press brings, not the present one.
        modeButton.Icon = editor.ShowsCondition ? "show_roles" : "show_condition";
        ShowModel();
    }

    private void OnSwitchViewMode(int view)
    {
        (squadLineUpGroup.Active, squadPlayerTableGroup.Active) = (view == 0, view == 1);
        // Only the group that appears is faded in; the other one is gone at once, as its Active
        // was cleared above.
        Element shown = view == 0 ? squadLineUpGroup : squadPlayerTableGroup;
        Animate(FadeSeconds, progress => shown.Opacity = progress, EaseType.easeInOutQuad, property: nameof(OnSwitchViewMode));
    }
}
