using Quendrix.Engine;
using Quendrix.Engine.Drawing;
using Quendrix.Game.Club.Drawing;
using Quendrix.Game.Core;

namespace Quendrix.Game.Club;

/// <summary>Knows the stickers of all achievements.</summary>
public static class StickerManager
{
    /// <summary>For lists and for the shelf alike; null for an achievement that nobody knows.</summary>
    public static Sprite? GetAchievementStickerSprite(int achievementId)
    {
        if (DataManager.Instance.Achievements.Find(known => known.ID == achievementId) is { } achievement)
            return new StickerSprite(achievement.Type, StickerMetal.Of(achievement.Reward));
        Log.Error($"StickerManager: there is no achievement {achievementId}");
        return null;
    }
}
