using Quendrix.Engine;
using Quendrix.Engine.Drawing;
using Quendrix.Game.Core;
using Quendrix.Game.Ground;
using Quendrix.Game.Ground.Flat;
using Quendrix.Game.Ground.Scene;
using Quendrix.Game.Ui;
using Quendrix.Model.Ground;
using SkiaSharp;

namespace Quendrix.Game.Debug.Tools;

/// <summary>The ground from places that pages don't show, and pictures of all that can stand on it.</summary>
internal sealed class GroundTools : DebugTool
{
    public override string Name => "Ground";

    public override IEnumerable<(string Name, Action Run)> Actions =>
    [
        ("From the inside", static () => Look(FacilityType.Field)),
        ("From above", static () => Look(FacilityType.None)),
        ("Picture of my ground", static () => SaveAll("Picture of the ground", TakeGround)),
        ("Pictures of all buildings", static () => SaveAll("Pictures of buildings", TakeBuildings)),
    ];

    private static void Look(FacilityType focus)
    {
        var ground = GroundState.Own;
        UIManager.inst!.Show(new FlatGroundPopup(new GroundView { Levels = ground.Levels, Construction = ground.Construction, ClubColour = ground.Colour, Focus = focus }));
    }

    private static void SaveAll(string name, Func<GroundState, IEnumerable<(string Name, Sprite Picture)>> take)
    {
        var (ground, folder) = (GroundState.Own, Path.Combine(Stage.Current.Services.DataFolder, "Pictures"));
        DebugTools.Instance.RunAlone(name, () =>
        {
            Directory.CreateDirectory(folder);
            var count = 0;
            foreach (var (file, picture) in take(ground))
            {
                Save(picture, Path.Combine(folder, $"{file}.png"));
                count++;
            }
            return Task.FromResult($"{count} pictures are in {folder}");
        });
    }

    private static IEnumerable<(string, Sprite)> TakeGround(GroundState ground) => [("Ground", Photograph.OfGround(ground.Levels, ground.Colour))];

    private static IEnumerable<(string, Sprite)> TakeBuildings(GroundState ground) =>
        from facility in GroundState.Facilities
        from level in Enumerable.Range(1, DataManager.Instance.GroundConfig.GetMaxLevel(facility))
        select ($"{facility}{level}", (Sprite)Photograph.OfBuilding(facility, level, ground.Colour));

    private static void Save(Sprite picture, string file)
    {
        var size = picture.NaturalSize;
        using var surface = SKSurface.Create(new SKImageInfo((int)size.X, (int)size.Y));
        picture.Draw(surface.Canvas, SKRect.Create(size.X, size.Y));
        using var image = surface.Snapshot();
        using var png = image.Encode();
        using var output = File.Create(file);
        png.SaveTo(output);
    }
}
