using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Ui.Style;

/// <summary>What a reward consists of: an icon and a number for each kind.</summary>
public sealed class RewardRow : Row
{
    public RewardRow(float spacing = 32, Align align = Align.Center) : base(spacing, align: align)
    {
    }

    public TextStyle Style { get; init; } = Lettering.Title;

    public Goods Goods
    {
        set
        {
            DestroyChildren();
            foreach (var (type, amount) in value.ByKind()) Add(new Amount(type, amount) { Style = Style });
        }
    }

    /// <summary>The server's names of the kinds to their amounts.</summary>
    public IReadOnlyDictionary<string, int> Rewards
    {
        set => Goods = Goods.Sum(value);
    }
}
