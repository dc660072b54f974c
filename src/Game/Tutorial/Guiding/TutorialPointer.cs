using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;

namespace Quendrix.Game.Tutorial.Guiding;

/// <summary>A hand or an arrow that stands beside something, where there is most room, and nods towards it.</summary>
internal sealed class TutorialPointer : Image, IEachFrame
{
    private const float NodSeconds = 0.9f;
    private const float Reach = 18;
    private const float Gap = 16;

    private static readonly Vector2 PictureSize = new(98, 140);

    /// <summary>Where it stands from the middle of what it points at, and how far it is turned there. Its tip is up.</summary>
    private static readonly (Vector2 Side, float Turn)[] Sides = [(-Vector2.UnitY, 0), (Vector2.UnitX, 90), (-Vector2.UnitX, -90), (Vector2.UnitY, 180)];

    private Rect target;
    private Vector2 side;
    private float passed;

    public TutorialPointer()
    {
        (IgnoresPointer, MovesAlone, Active) = (true, true, false);
        Place = new Place(new Vector2(0.5f), new Vector2(0.5f), new Vector2(0.5f, 1), Vector2.Zero, PictureSize);
    }

    /// <summary>What it hides.</summary>
    public Rect Area
    {
        get
        {
            var middle = target.Center + side * (target.Size + new Vector2(PictureSize.Y + Gap + Reach)) / 2;
            return new Rect(middle.X - PictureSize.Y / 2, middle.Y - PictureSize.Y / 2, PictureSize.Y, PictureSize.Y);
        }
    }

    /// <param name="place">Null: there is nothing to point at.</param>
    public void Show(Rect? place, bool isHand)
    {
        Active = place is not null;
        if (place is null) return;
        target = place.Value;
        SpriteName = isHand ? "tutor_hand" : "tutor_arrow";
        (side, Rotation) = Sides.MaxBy(place => RoomAt(place.Side));
        Nod();
    }

    public void EachFrame(float seconds)
    {
        passed += seconds;
        Nod();
    }

    private void Nod() =>
        Position = target.Center + side * (target.Size / 2 + new Vector2(Gap + Reach * MathF.Abs(MathF.Sin(passed / NodSeconds * MathF.PI))));

    private float RoomAt(Vector2 side) =>
        Vector2.Dot(Stage!.CanvasSize / 2 - target.Size / 2, Vector2.Abs(side)) - Vector2.Dot(target.Center, side);
}
