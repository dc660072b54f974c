using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Solids;
using Quendrix.Game.Ground.Scene.Buildings;
using Quendrix.Model.Ground;

namespace Quendrix.Game.Ground.Scene;

public sealed partial class MainGround3D
{
    private const float FlightSeconds = 1;
    private const float ZoomPerUnit = 0.005f;
    private const float Farthest = -0.01f;
    private const float Nearest = 0.3f;

    /// <summary>In UI units, what each view needs to show all it is about.</summary>
    private static readonly Vector2 Room = new(1348, 900);

    /// <summary>The share of the way to the target that the player went.</summary>
    private float zoom;

    /// <summary>How far the player went round, in degrees.</summary>
    private float currentAngel;

    /// <summary>What the last frame showed.</summary>
    private Orbit orbit;
    private bool isFlying;

    /// <summary>None: the whole ground.</summary>
    public FacilityType Focus
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            (zoom, currentAngel, marked) = (0, 0, FacilityType.None);
            Fly();
        }
    }

    /// <summary>What cards cover of the view; the ground keeps clear of it.</summary>
    public Insets Covered
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Fly();
        }
    }

    protected override Camera Camera => Present.Camera;

    protected override Vector2 Center => Present.Center;

    private Orbit Present => isFlying ? orbit : Goal;

    private Orbit Goal
    {
        get
        {
            var free = ActualSize - new Vector2(Covered.Width, Covered.Height);
            var room = Vector2.Max(free, Vector2.One) / ActualSize.Y * 1080;
            var narrow = Math.Max(1, Math.Max(Room.X / room.X, Room.Y / room.Y));
            return new Orbit(Target, DistanceTo(Focus) * narrow * (1 - zoom), currentAngel, new Vector2(Covered.Left, Covered.Top) + free / 2);
        }
    }

    private Vector3 Target => Focus switch
    {
        FacilityType.None or FacilityType.Stadium or FacilityType.Field => Vector3.Zero,
        FacilityType.Broadcasting => AnchorInSpace(Focus) * 0.6f,
        _ => new Vector3(Site.Of(Focus).Middle.X, 4, Site.Of(Focus).Middle.Y),
    };

    internal void Turn(float degrees)
    {
        if (IsBlocked || degrees == 0) return;
        currentAngel += degrees;
        Changed();
    }

    /// <param name="units">How far two fingers moved apart.</param>
    internal void Zoom(float units)
    {
        var next = Math.Clamp(zoom + units * ZoomPerUnit, Farthest, Nearest);
        if (IsBlocked || next == zoom) return;
        zoom = next;
        Changed();
    }

    private float DistanceTo(FacilityType facility) => facility switch
    {
        FacilityType.None => 840,
        FacilityType.Stadium => 470,
        FacilityType.Field => 360,
        FacilityType.Broadcasting => 330,
        _ => LevelOf(facility) < Lot.PavedFrom ? 200 : 255,
    };

    /// <summary>On the way to a building; the way home can be changed.</summary>
    private bool IsBlocked => isFlying && Focus != FacilityType.None;

    private void Fly()
    {
        if (!IsShown) return;
        var start = orbit;
        isFlying = true;
        Animate(FlightSeconds, progress =>
        {
            orbit = Orbit.Between(start, Goal, progress);
            Changed();
        }, EaseType.easeOutExpo, end: () => isFlying = false, property: nameof(Fly));
    }
}
