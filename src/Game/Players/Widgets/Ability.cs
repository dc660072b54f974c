using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Players.Widgets;

/// <summary>Stars, and the percent that tells players with as many of them apart.</summary>
public sealed class Ability : Row
{
    private readonly QualityStarGroup stars = new(20);
    private readonly Label percent = new() { Style = Lettering.Print, Width = 46 };

    public Ability() : base(2) => Children = [stars, percent];

    public float CA
    {
        set
        {
            stars.SetQuality(value);
            percent.Text = $"{Math.Max(0, DataManager.Instance.Quality.GetCAPercentValue(value)):0}%";
        }
    }
}
