using Quendrix.Engine.Drawing;

namespace Quendrix.Game.Club;

/// <summary>
/// Shows the sticker of an achievement. Set <see cref="Engine.Layout.Element.Grey"/> for one that the manager doesn't have yet.
/// </summary>
public sealed class StickerImage : Image
{
    public StickerImage(float size = float.NaN, int achievement = 0)
    {
        if (!float.IsNaN(size)) Size = new(size);
        Achievement = achievement;
    }

    /// <summary>Its id; 0 for none.</summary>
    public int Achievement
    {
        get;
        set
        {
            field = value;
            Sprite = value == 0 ? null : StickerManager.GetAchievementStickerSprite(value);
        }
    }
}
