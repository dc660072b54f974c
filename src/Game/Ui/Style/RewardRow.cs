using Quendrix.Engine.Layout;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Ui.Style;

/// <summary>What a reward consists of: an icon and a number for each kind.</summary>
public sealed class RewardRow : Row
{
    public RewardRow() : base(spacing: 32, align: Align.Center)
    {
    }

    /// <summary>The server's names of the kinds to their amounts.</summary>
    public IReadOnlyDictionary<string, int> Rewards
    {
        set
        {
            DestroyChildren();
            foreach (var (name, amount) in value)
            {
                if (Enum.TryParse<InAppItemType>(name, out var type))
                    Add(new Amount(UIManager.IconOf(type), amount) { Style = Lettering.Title });
            }
        }
    }
}
