using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Carrying;
using Quendrix.Game.Ui.Hints;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Squad.Moves;
using SkiaSharp;

namespace Quendrix.Game.Squad.LineUp;

/// <summary>
/// A position on the squad's field, with the player who stands there. Those where nobody does are seen only while somebody is carried.
/// </summary>
internal sealed class FieldPositionUI : CarrySpot, IExplained
{
    private const float RingWidth = 4;

    private static readonly Vector2 Zone = new(66, 52);
    private static readonly SKColor Ring = 0xCCFFFFFF;

    private readonly JerseyPlayerUI shirt = new();

    public FieldPositionUI(string position)
    {
        Name = position;
        Spot = new SquadSpot.Field(position);
        Size = JerseyPlayerUI.Measure;
        Radius = 24;
        Add(shirt);
    }

    public PlayerData? Player { get; private set; }

    /// <summary>What the player on it needs.</summary>
    public Vector2 Room => shirt.Room;

    protected override bool IsClickable => Player is not null;

    public void Show(PlayerData? player, SquadEditor editor)
    {
        Player = player;
        IsVacant = player is null;
        shirt.Active = !IsVacant;
        if (player is not null) shirt.Show(player, editor);
    }

    /// <summary>Whoever is carried leaves his shadow.</summary>
    protected override float ShownOpacity => Mark == CarryMark.Source ? 0.35f : base.ShownOpacity;

    public Element? Explain() => Player is null ? null : new SquadPlayerInfoUI(Player);

    protected override bool Covers(Vector2 local) => (!IsVacant || Mark != CarryMark.None) && base.Covers(local);

    protected override void DrawMark(SKCanvas canvas, Vector2 size, CarryMark mark)
    {
        var middle = new SKPoint(size.X / 2, size.Y / 2);
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = RingWidth, Color = Ring };
        switch (mark)
        {
            case CarryMark.Aimed:
                paint.Style = SKPaintStyle.StrokeAndFill;
                paint.Color = Surface.Green.WithAlpha(0xB0);
                canvas.DrawOval(middle, new SKSize(Zone.X, Zone.Y), paint);
                break;
            case CarryMark.Allowed:
                canvas.DrawOval(middle, new SKSize(Zone.X, Zone.Y), paint);
                break;
            case CarryMark.Refused:
                paint.Color = Ring.WithAlpha(0x70);
                canvas.DrawCircle(middle, 20, paint);
                canvas.DrawLine(middle.X - 14, middle.Y - 14, middle.X + 14, middle.Y + 14, paint);
                break;
        }
    }
}
