using Quendrix.Engine.Layout;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Players;
using Quendrix.Game.Squad.Saving;
using Quendrix.Game.Ui.Carrying;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Squad.Moves;
using Quendrix.Model.Squad.SquadValidation;

namespace Quendrix.Game.Squad.LineUp;

/// <summary>
/// Field and tables side by side, in high windows below each other. Players are carried within them and from one to the other.
/// </summary>
public sealed class SquadContent : Element, IShowsModel
{
    private const float FieldWidth = 836;
    private const float TableWidth = 992;

    private readonly SquadEditor editor;
    private readonly SquadLineupField field;
    private readonly GridLayoutBowlerField bowlers;
    private readonly SquadLineUpTable table;
    private readonly IconButton viewModeButton;
    private readonly ViewBanner viewBanner = new();

    /// <inheritdoc cref="SquadTableContent(SquadEditor, Action{PlayerData}, IReadOnlyList{TableColumn{PlayerData}}, TableColumn{PlayerData})"/>
    public SquadContent(SquadEditor editor, SquadSaving saving, Action openTactics, IReadOnlyList<TableColumn<PlayerData>>? borrowed = null)
    {
        this.editor = editor;
        field = new SquadLineupField(editor, OpenCard, openTactics) { Place = Place.Fill };
        bowlers = new GridLayoutBowlerField(editor, OpenCard) { Place = Place.Fill, Active = false };
        table = new SquadLineUpTable(editor, saving, OpenCard, borrowed) { Width = 0, Grow = TableWidth, PageChanged = ShowSide };
        viewModeButton = new IconButton("show_condition", SwitchViewMode)
        {
            Hint = Localize("hint_field_view"), Place = Place.BottomRight(0, 0, 60, 60), Fill = Surface.Deep,
        };
        Add(new CarryArea<SquadSpot>
        {
            Place = Place.Inside(new Insets(32, 24)), Flow = new RowsFlow { Spacing = 28, Rows = [(900, 2)], HighRows = [(880, 1), (940, 1)] },
            Refusal = editor.WhyNot, AreSame = editor.AreSame, Carried = editor.Move, Picture = spot => PictureOf(editor, spot),
            Hint = spot => HintAt(editor, spot), Thing = spot => editor.PlayerAt(spot)?.ID,
            Children = [new Element { Width = 0, Grow = FieldWidth, Children = [field, bowlers, viewModeButton, viewBanner] }, table],
        });
    }

    public void ShowModel()
    {
        field.Show();
        bowlers.Show();
        table.Show();
    }

    /// <summary>As the manager finds it when he comes to the page.</summary>
    public void Open(LineUpTab tab)
    {
        field.Reset();
        table.Reset();
        table.Open(tab);
    }

    public void Open(NodeType view) => table.Open(view);

    /// <summary>In the tutorial there is nothing to do with players yet but to place them.</summary>
    private static void OpenCard(PlayerData player)
    {
        if (!TutorialManager.Instance.IsTutorialCompleted) return;
        // The alliance's squad has players of others too.
        if (UserManager.Instance.AllianceOriginalPlayerClub.TryGetValue(player.ID, out var lender)) PlayerViewPopup.Open(player.ID, lender);
        else PlayerViewPopup.Open(player);
    }

    private void ShowSide() => (field.Active, bowlers.Active) = (!table.IsAboutBowling, table.IsAboutBowling);

    private void SwitchViewMode()
    {
        editor.ShowsCondition = !editor.ShowsCondition;
        viewModeButton.Icon = editor.ShowsCondition ? "show_roles" : "show_condition";
        viewBanner.Show(Localize(editor.ShowsCondition ? "condition_view" : "role_view"));
        field.FadeIn();
        ShowModel();
    }

    internal static JerseyImage PictureOf(SquadEditor editor, SquadSpot spot)
    {
        var player = editor.PlayerAt(spot)!;
        return new()
        {
            Width = 96, Height = 96, Jersey = ClubJerseyHelper.GetCurrentJersey(), Number = player.ShirtNumber, IsKeeper = player.IsWicketKeeper(editor.Squad),
        };
    }

    /// <summary>Who stands at a position, and what an empty one is called.</summary>
    internal static string HintAt(SquadEditor editor, SquadSpot spot) => spot is not SquadSpot.Field field ? ""
        : editor.PlayerAt(spot) is { } player ? $"{player.ShirtNumber}  {PlayerUtils.GetShortName(player)}"
        : Localize($"position_{FieldPosition.All.First(known => known.Name == field.Position).Key}");
}
