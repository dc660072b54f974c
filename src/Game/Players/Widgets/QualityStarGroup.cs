using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Players.Widgets;

/// <summary>What a player's or squad's ability is worth in the league of the manager who looks.</summary>
public sealed class QualityStarGroup(float size = 26) : Stars(size)
{
    public void SetQuality(float ca) => Value = DataManager.Instance.Quality.GetStarFromCA(ca);
}
