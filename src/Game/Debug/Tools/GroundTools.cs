using Quendrix.Engine.Drawing;
using Quendrix.Game.Core;
using Quendrix.Game.Ground;
using Quendrix.Game.Ground.Scene;
using Quendrix.Game.Ui;
using Quendrix.Model.Ground;

namespace Quendrix.Game.Debug.Tools;

/// <summary>The ground to walk through, and series of pictures of all that can stand on it.</summary>
internal sealed class GroundTools : DebugTool
{
    private const int Sides = 24;

    public override string Name => "Ground";

    public override IEnumerable<(string Name, Action Run)> Actions =>
    [
        ("Walk on the ground", static () => UIManager.inst!.Show(new TestGroundGesture(isInside: false))),
        ("From the inside", static () => UIManager.inst!.Show(new TestGroundGesture(isInside: true))),
        ("Picture of my ground", static () => SaveAll("The ground", static ground => [("Ground", Photograph.OfGround(ground.Levels, ground.Colour))])),
        ("My ground from all sides", static () => SaveAll("The ground from all sides", TakeSides)),
        ("The ground as it grows", static () => SaveAll("The growing ground", TakeGrowth)),
        ("Pictures of all buildings", static () => SaveAll("Pictures of buildings", TakeBuildings)),
        ("Film the screen", CaptureFrameScreen.Start),
    ];

    private static void SaveAll(string name, Func<GroundState, IEnumerable<(string Name, Sprite Picture)>> take)
    {
        var (pictures, folder) = (take(GroundState.Own), PictureFolder.Path);
        DebugTools.Instance.RunAlone(name, tell =>
        {
            var count = 0;
            foreach (var (file, picture) in pictures)
            {
                tell(file);
                PictureFolder.Save(picture, Path.Combine(folder, $"{file}.png"));
                count++;
            }
            return Task.FromResult($"{count} pictures are in {folder}");
        });
    }

    private static IEnumerable<(string, Sprite)> TakeSides(GroundState ground) =>
        Photograph.OfGround(ground.Levels, ground.Colour, Enumerable.Range(0, Sides).Select(static side => side * 360f / Sides))
            .Select(static (picture, side) => ($"Side{side + 1:00}", picture));

    private static IEnumerable<(string, Sprite)> TakeGrowth(GroundState ground)
    {
        var levels = Enumerable.Range(0, GroundState.Facilities.Max(HighestOf) + 1).Select(GroundState.AllAt).ToList();
        return levels.Select((level, i) => ($"Level{i:00}", Photograph.OfGround(level, ground.Colour)));
    }

    private static IEnumerable<(string, Sprite)> TakeBuildings(GroundState ground)
    {
        var buildings = GroundState.Facilities.SelectMany(static facility => Enumerable.Range(1, HighestOf(facility)).Select(level => (facility, level)))
            .ToList();
        return buildings.Select(building =>
            ($"{building.facility}{building.level:00}", Photograph.OfBuilding(building.facility, building.level, ground.Colour)));
    }

    private static int HighestOf(FacilityType facility) => DataManager.Instance.GroundConfig.GetMaxLevel(facility);
}
