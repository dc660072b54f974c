using Quendrix.Engine.Drawing;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players.Widgets;

/// <summary>An icon for a player whose contract ends, or who is injured or exhausted; nothing for anybody else.</summary>
public sealed class UIStat : Image
{
    public UIStat(float size = 38) => Size = new(size);

    public void SetStat(bool injured, float percentCondition, bool contractExpireThisSeason)
    {
        var status = UIRefStatus.GetStatus(injured, percentCondition, contractExpireThisSeason);
        Active = status != STATUS.NONE;
        if (Active) SpriteName = UIRefStatus.GetSprite(status);
    }
}
