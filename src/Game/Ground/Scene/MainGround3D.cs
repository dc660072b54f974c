using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Solids;
using Quendrix.Engine.Widgets;
using Quendrix.Model.Ground;
using SkiaSharp;

namespace Quendrix.Game.Ground.Scene;

/// <summary>A club's ground in three dimensions.</summary>
public sealed partial class MainGround3D : SolidView
{
    private IReadOnlyList<Look>? looks;
    private IReadOnlyDictionary<FacilityType, Vector3> anchors = new Dictionary<FacilityType, Vector3>();
    private bool isStale = true;
    private bool isBuilt;

    public MainGround3D()
    {
        Place = Place.Fill;
        FollowGestures();
    }

    public IReadOnlyDictionary<FacilityType, int> Levels
    {
        get;
        set => (field, isStale) = (value, true);
    } = new Dictionary<FacilityType, int>();

    /// <summary>The building that is being raised, or none.</summary>
    public FacilityType Construction
    {
        get;
        set => (field, isStale) = (value, true);
    }

    public SKColor ClubColour
    {
        get;
        set => (field, isStale) = (value, true);
    } = 0xFF1F5FBF;

    /// <summary>A building was clicked, or chosen by keys.</summary>
    public Handlers<Action<FacilityType>> Tapped { get; } = [];

    /// <summary>There is a first picture now.</summary>
    public Handlers<Action> Appeared { get; } = [];

    /// <summary>The first picture is still on its way.</summary>
    public bool IsEmpty => Floor is null;

    /// <summary>All is there: the buildings with their shadows, and fine edges.</summary>
    public override bool IsFine => isBuilt && !isStale && base.IsFine;

    /// <summary>
    /// Where the line of a building's label begins, from this view's lower left corner, and on which side the label has room.
    /// </summary>
    public (Vector2 Place, bool IsLabelRight) AnchorOf(FacilityType facility)
    {
        var place = View.Project(AnchorInSpace(facility));
        return (new Vector2(place.X, ActualSize.Y - place.Y), place.X >= Center.X);
    }

    /// <summary>Another ground comes in place of this one.</summary>
    public void Clear()
    {
        (looks, isBuilt, isStale) = (null, false, false);
        Show(floor: null, meshes: []);
    }

    public override void EachFrame(float seconds)
    {
        if (isStale) BuildBeside();
        FollowPointer(seconds);
        if (!isFlying) orbit = Goal;
        base.EachFrame(seconds);
    }

    protected override void OnShown()
    {
        base.OnShown();
        orbit = Goal;
        if (isStale) BuildBeside();
    }

    private Vector3 AnchorInSpace(FacilityType facility)
    {
        var middle = Site.Of(facility).Middle;
        return anchors.TryGetValue(facility, out var anchor) ? anchor : new Vector3(middle.X, 0, middle.Y);
    }

    /// <summary>The page doesn't wait for it. The very first time there is a quick picture before.</summary>
    private void BuildBeside()
    {
        isStale = false;
        var wanted = GroundScene.LooksOf(Levels, Construction, ClubColour);
        if (looks?.SequenceEqual(wanted) == true) return;
        (looks, isBuilt) = (wanted, false);
        var isFirst = IsEmpty;
        WorkOut(() => GroundScene.Build(wanted, isFirst), scene => Show(scene, wanted));
    }

    private void Show(GroundScene scene, IReadOnlyList<Look> wanted)
    {
        // Another level may have been reached meanwhile.
        if (looks != wanted)
        {
            scene.Floor.Dispose();
            return;
        }
        var isFirst = IsEmpty;
        anchors = scene.Anchors;
        Show(scene.Floor, scene.Meshes);
        if (isFirst) Appeared.Tell(this, static handler => handler());
        if (scene.IsQuick) WorkOut(() => GroundScene.Build(wanted), finer => Show(finer, wanted));
        else isBuilt = true;
    }
}
