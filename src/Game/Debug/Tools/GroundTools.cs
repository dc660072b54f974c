using Quendrix.Engine.Drawing;
using Quendrix.Game.Core;
using Quendrix.Game.Ground;
using Quendrix.Game.Ground.Scene;
using Quendrix.Game.Ui;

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
        var (ground, folder) = (GroundState.Own, PictureFolder.Path);
        DebugTools.Instance.RunAlone(name, () =>
        {
            var count = 0;
            foreach (var (file, picture) in take(ground))
            {
                PictureFolder.Save(picture, Path.Combine(folder, $"{file}.png"));
                count++;
            }
            return Task.FromResult($"{count} pictures are in {folder}");
        });
    }

    private static IEnumerable<(string, Sprite)> TakeSides(GroundState ground) =>
        Photograph.OfGround(ground.Levels, ground.Colour, Enumerable.Range(0, Sides).Select(static side => side * 360f / Sides))
            .Select(static (picture, side) => ($"Side{side + 1:00}", picture));

    private static IEnumerable<(string, Sprite)> TakeGrowth(GroundState ground) =>
        from level in Enumerable.Range(0, GroundState.Facilities.Max(DataManager.Instance.GroundConfig.GetMaxLevel) + 1)
        select ($"Level{level:00}", Photograph.OfGround(GroundState.AllAt(level), ground.Colour));

    private static IEnumerable<(string, Sprite)> TakeBuildings(GroundState ground) =>
        from facility in GroundState.Facilities
        from level in Enumerable.Range(1, DataManager.Instance.GroundConfig.GetMaxLevel(facility))
        select ($"{facility}{level:00}", Photograph.OfBuilding(facility, level, ground.Colour));
}
