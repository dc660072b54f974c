using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Solids;
using Quendrix.Engine.Widgets;
using Quendrix.Model.Ground;
using SkiaSharp;

namespace Quendrix.Game.Ground.Scene;

/// <summary>A club's ground in three dimensions.</summary>
public sealed partial class GroundView : SolidView
{
    private int building;
    private bool isStale;
    private bool isBuilt;
    private IReadOnlyDictionary<FacilityType, Vector3> anchors = new Dictionary<FacilityType, Vector3>();

    public GroundView()
    {
        Place = Place.Fill;
        FollowGestures();
    }

    public IReadOnlyDictionary<FacilityType, int> Levels
    {
        get;
        set => Rebuild(ref field, value);
    } = new Dictionary<FacilityType, int>();

    /// <summary>The building that is being raised, or none.</summary>
    public FacilityType Construction
    {
        get;
        set => Rebuild(ref field, value);
    }

    public SKColor ClubColour
    {
        get;
        set => Rebuild(ref field, value);
    } = 0xFF1F5FBF;

    /// <summary>A building was clicked, or chosen by keys.</summary>
    public Handlers<Action<FacilityType>> Tapped { get; } = [];

    /// <summary>The camera moved: what follows a building has to be placed anew.</summary>
    public Handlers<Action> Moved { get; } = [];

    public override bool IsFine => isBuilt && base.IsFine;

    /// <summary>Where the line of a building's label begins, from this view's lower left corner, and on which side the label has room.</summary>
    public (Vector2 Place, bool IsLabelRight) AnchorOf(FacilityType facility)
    {
        var place = View.Project(AnchorInSpace(facility));
        return (new Vector2(place.X, ActualSize.Y - place.Y), place.X >= Center.X);
    }

    public override void EachFrame(float seconds)
    {
        if (isStale) BuildBeside();
        Follow(seconds);
        base.EachFrame(seconds);
    }

    protected override void OnShown()
    {
        base.OnShown();
        if (isStale || Floor is null) BuildBeside();
    }

    private Vector3 AnchorInSpace(FacilityType facility)
    {
        var middle = Site.Of(facility).Middle;
        return facility != FacilityType.Field && anchors.TryGetValue(facility, out var anchor) ? anchor : new Vector3(middle.X, 0, middle.Y);
    }

    private void Rebuild<T>(ref T field, T value)
    {
        field = value;
        isStale = true;
    }

    /// <summary>The page doesn't wait for it. The very first time there is a quick picture before.</summary>
    private void BuildBeside()
    {
        isStale = isBuilt = false;
        var (levels, construction, colour, number) = (Levels, Construction, ClubColour, ++building);
        var isFirst = Floor is null;
        WorkOut(() => GroundScene.Build(levels, construction, colour, isFirst), scene => Show(scene, number));
    }

    private void Show(GroundScene scene, int number)
    {
        if (number != building) return;
        anchors = scene.Anchors;
        Show(scene.Floor, scene.Meshes);
        TellMoved();
        if (scene.IsQuick) BuildBeside();
        else isBuilt = true;
    }
}
