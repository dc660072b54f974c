using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Nodes;
using Quendrix.Game.Core;
using Quendrix.Game.Squad.Fielding;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;
using SkiaSharp;

namespace Quendrix.Game.Squad.LineUp;

/// <summary>The eleven who play, where they stand in one of the two formations. The wheel and a button bring the field nearer.</summary>
internal sealed class SquadLineupField : Element, IEachFrame
{
    private const float FIELD_DEFAULT_ZOOM_SCALE = 1.5f;
    private const float SwitchSeconds = 0.1f;
    private const float ViewSeconds = 0.6f;
    private static readonly SKColor PowerPlay = Ink.Gold;

    /// <summary>The height for which shirts are as large as they were made.</summary>
    private const float FullHeight = 860;

    /// <summary>So much lower than its place, the field leaves the corners to the buttons.</summary>
    private const float Spare = 40;

    private readonly FieldView view = new();
    private readonly CricketField field = new();
    private readonly FieldZones zones = new();
    private readonly FieldPositionUI[] positions = [.. FieldPosition.All.Select(static position => new FieldPositionUI(position.Name))];
    private readonly FormationChoice formations;
    private readonly IconButton zoomButton;
    private readonly SquadEditor editor;
    private Vector2 measured;

    /// <param name="openTactics">Null: there are none to be changed.</param>
    public SquadLineupField(SquadEditor editor, Action<PlayerData> open, Action? openTactics)
    {
        this.editor = editor;
        field.Add(zones);
        field.Add(new GreyCover());
        foreach (var position in positions)
        {
            position.Clicked.Add(() => open(position.Player!));
            field.Add(position);
        }
        view.Content.Add(field);
        Add(view);
        Add(formations = new FormationChoice { Place = Place.TopLeft(0, 0, float.NaN, 60), Changed = { SetPowerPlay } });
        if (openTactics is not null)
            Add(new TextButton(Localize("tactics"), openTactics)
            {
                Place = Place.TopRight(0, 0, float.NaN, 60), Icon = "tactics", Weight = ButtonWeight.Glass, Fill = Surface.Deep,
            });
        Add(zoomButton = new IconButton("zoom_in", SwitchZoom) { Place = Place.BottomLeft(0, 0, 60, 60), Fill = Surface.Deep });
        view.Zoomed = () => zoomButton.Icon = view.Zoom > 1 ? "zoom_out" : "zoom_in";
    }

    /// <summary>Told when the eleven stand in the other formation.</summary>
    public Action? FormationChanged { get; init; }

    public void Show()
    {
        var squad = editor.Squad;
        var players = squad.LineUp.Where(static slot => slot.Role == SquadRole.Lineup)
            .ToLookup(slot => slot.PositionIn(editor.IsPowerPlay), slot => squad.GetPlayerData(slot.PlayerID));
        foreach (var position in positions) position.Show(players[position.Name].FirstOrDefault(), editor);
        field.Outline = editor.IsPowerPlay ? PowerPlay : SKColor.Empty;
        zones.Occupied = positions.Where(static position => !position.IsVacant).Select(static position => position.Name).ToHashSet();
        LayOut();
    }

    /// <summary>The regular formation, and all of the field.</summary>
    public void Reset()
    {
        formations.Chosen = 0;
        if (view.Zoom > 1) view.ZoomTo(1);
    }

    /// <summary>The shirts show something else now. The eye sees it better when they come anew.</summary>
    public void FadeIn() =>
        Animate(ViewSeconds, progress => ShowShirts(Math.Max(0, 2 * progress - 1)), EaseType.easeInOutQuad, property: nameof(FadeIn));

    public void EachFrame(float seconds)
    {
        if (measured == ActualSize) return;
        measured = ActualSize;
        LayOut();
    }

    private void LayOut()
    {
        if (measured == default) return;
        var height = Math.Min(measured.Y - Spare, measured.X / CricketField.Proportion);
        view.Content.Size = measured;
        field.Place = Place.Center(height * CricketField.Proportion, height);
        var scale = Math.Clamp(height / FullHeight, 0.85f, 1);
        var fielders = positions.Where(static position => !position.IsVacant).Select(position => (position.Name, scale * position.Room));
        var moves = FielderSpacing.Spread([.. fielders], new Vector2(height * CricketField.Proportion, height));
        foreach (var position in positions)
        {
            var move = moves.GetValueOrDefault(position.Name);
            position.Place = CricketField.PlaceOf(position.Name, JerseyPlayerUI.Measure.X, JerseyPlayerUI.Measure.Y, move.X, move.Y);
            position.Scale = new Vector2(scale);
        }
    }

    /// <summary>The eleven leave their places and come back on those of the other formation.</summary>
    private void SetPowerPlay(int chosen)
    {
        Animate(SwitchSeconds, progress => ShowShirts(1 - progress), EaseType.easeOutSine, end: () =>
        {
            editor.IsPowerPlay = chosen == 1;
            UserManager.Instance.TellChange();
            FormationChanged?.Invoke();
            Animate(SwitchSeconds, ShowShirts, EaseType.easeOutSine, property: nameof(SetPowerPlay));
        }, property: nameof(SetPowerPlay));
    }

    private void ShowShirts(float presence)
    {
        foreach (var position in positions) position.Presence = presence;
    }

    private void SwitchZoom() => view.ZoomTo(view.Zoom > 1 ? 1 : FIELD_DEFAULT_ZOOM_SCALE);
}
