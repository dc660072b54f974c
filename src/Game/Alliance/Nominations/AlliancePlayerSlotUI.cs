using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Squad;
using Quendrix.Game.Squad.LineUp;
using Quendrix.Game.Ui.Hints;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using SkiaSharp;

namespace Quendrix.Game.Alliance.Nominations;

/// <summary>A player in his shirt with his place in an order.</summary>
internal sealed class AlliancePlayerSlotUI : Button, IExplained
{
    public static readonly Vector2 Measure = JerseyPlayerUI.Measure + new Vector2(60, 24);

    private readonly JerseyPlayerUI jerseyPlayerUI = new() { Place = Place.Center(JerseyPlayerUI.Measure.X, JerseyPlayerUI.Measure.Y) };
    private readonly Badge numberOrder = new(34) { Place = Place.TopLeft(6, 6, float.NaN, 34) };

    public AlliancePlayerSlotUI()
    {
        Look = new PanelLook { Fill = Surface.Head, Radius = 16 };
        Add(jerseyPlayerUI);
        Add(numberOrder);
    }

    public PlayerData? Player { get; private set; }

    public void SetData(PlayerData player, SquadEditor editor)
    {
        Player = player;
        jerseyPlayerUI.Show(player, editor);
    }

    public void SetOrder(int number) => numberOrder.Text = $"{number}";

    public void SetTag(ROLE role) => (numberOrder.Color, numberOrder.TextColor) = role switch
    {
        ROLE.BATMAN => (ColorPalette.Header.BT.BG, ColorPalette.Header.BT.Text),
        ROLE.BOWLER => (ColorPalette.Header.BL.BG, ColorPalette.Header.BL.Text),
        _ => (Surface.Tab, (SKColor)Ink.Dark),
    };

    public Element? Explain() => Player is null ? null : new SquadPlayerInfoUI(Player);

    /// <summary>What he does in the order.</summary>
    public enum ROLE { BATMAN, BOWLER, SUB, RES }
}
