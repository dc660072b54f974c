using Quendrix.Engine.Drawing;
using Quendrix.Game.Club;
using Quendrix.Game.Core;

namespace Quendrix.Game.Rewards.Levels;

/// <summary>What a manager's level opens to him.</summary>
/// <param name="Text">Empty where it opens nothing.</param>
internal sealed record LevelOpenings(string Text, Image[] Pictures)
{
    private const float PictureSize = 56;

    public static LevelOpenings Of(int level)
    {
        // All buildings climb the same ladder.
        var building = DataManager.Instance.GroundConfig.StadiumFacility.FindLast(row => row.ManagerLevel == level && row.Level > 0)?.Level ?? 0;
        var emblems = (EmblemManager.AllUniqueEmblems ?? []).Where(emblem => emblem.ManagerLevelToUnlock == level);
        var jerseys = (JerseyManager.AllUniqueJerseys ?? []).Where(jersey => jersey.ManagerLevelToUnlock == level);
        Image[] items =
        [
            .. emblems.Select(static emblem => new EmblemImage { Width = PictureSize, Height = PictureSize, Emblem = emblem }),
            .. jerseys.Select(static jersey => new JerseyImage { Width = PictureSize, Height = PictureSize, Jersey = jersey }),
        ];
        string[] texts =
        [
            .. building > 0 ? [Localize("level_opens_buildings", building)] : Array.Empty<string>(),
            .. items.Length > 0 ? [Localize("level_opens_shop")] : Array.Empty<string>(),
        ];
        if (building > 0 && items.Length == 0)
            items = [new Image { Width = PictureSize, Height = PictureSize, SpriteName = "task_building" }];
        return new LevelOpenings(string.Join(" · ", texts), items);
    }
}
