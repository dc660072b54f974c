using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Game.Live.Field.Signals;
using Quendrix.Game.Squad.Fielding;
using Quendrix.Model.Squad.Fielding;
using SkiaSharp;

namespace Quendrix.Game.Live.Field;

/// <summary>
/// The field with those who play on it. It keeps its proportions within its place. Everything that moves is drawn by this one element,
/// so that a frame costs a kept picture of the grass and a few discs.
/// </summary>
public sealed partial class FieldAreaSprite : Element
{
    /// <summary>In field units, as all that follows.</summary>
    public const float width = 9.4f;
    public const float height = 10;

    public FieldAreaSprite() => Place = Place.Fill;

    public required LiveMatch2DUmpire umpire { get; init; }

    public required LiveMatchFieldScreen fieldScreen { get; init; }

    /// <summary>Those on the field now.</summary>
    public List<PlayerSprite> players { get; } = [];

    /// <summary>Of those whom one watches.</summary>
    public List<NamePlate> names { get; } = [];

    public BallSprite ball { get; } = new();

    public static Vector2 GetWorldPos(POSNAME posname) => FieldPosRefUI.GetPos(posname, width, height);

    /// <summary>Where a ball hit in some direction from the middle crosses the rope.</summary>
    /// <param name="sizeMultiplier">Above 1 for a place beyond the rope.</param>
    public static Vector2 GetBoundaryPosition(float angleInDegree, float sizeMultiplier = 1)
    {
        var (sin, cos) = MathF.SinCos(angleInDegree * MathF.PI / 180);
        var direction = new Vector2(cos, sin);
        return direction * sizeMultiplier / (direction / new Vector2(width / 2, height / 2)).Length();
    }

    /// <summary>Tells all what the ball came to.</summary>
    public void ShowAnimEvent(LiveMatch2DUmpire.SIGNAL signal)
    {
        switch (signal)
        {
            case LiveMatch2DUmpire.SIGNAL.OUT:
                fieldScreen.ShowWicket();
                break;
            case LiveMatch2DUmpire.SIGNAL.B6:
                fieldScreen.ShowBall6();
                break;
            case LiveMatch2DUmpire.SIGNAL.B4:
                fieldScreen.ShowBall4();
                break;
        }
        umpire.ShowSignal(signal);
    }

    /// <summary>Nobody is on the field.</summary>
    public void Clear()
    {
        players.Clear();
        names.Clear();
        (ball.Holder, ball.Opacity) = (null, 0);
        ShowMoves();
    }

    /// <summary>Draws where all are now.</summary>
    public void ShowMoves() => RedrawAlone();

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        var unit = Math.Min(size.X / width, size.Y / height);
        var (middle, half) = (size / 2, new Vector2(width, height) * unit / 2);
        CricketField.Paint(canvas, new SKRect(middle.X - half.X, middle.Y - half.Y, middle.X + half.X, middle.Y + half.Y));
        foreach (var name in names) Draw(name);
        foreach (var player in players) Draw(player);
        Draw(ball);

        void Draw(FieldSprite sprite)
        {
            if (sprite.Opacity > 0) sprite.Draw(canvas, middle + sprite.Position * new Vector2(unit, -unit), unit);
        }
    }
}
