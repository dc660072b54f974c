using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Model.Rewards;
using Quendrix.Model.Shops;

namespace Quendrix.Game.Shops;

/// <summary>How long a special pack is on offer yet.</summary>
internal sealed class PackCountdown(SpecialPack pack) : Label, IEachFrame
{
    /// <summary>The largest unit alone, where there is little room.</summary>
    public bool IsShort { get; init; }

    public void EachFrame(float seconds)
    {
        var left = pack.GetEnd() - DataManager.Instance.ServerTime;
        Text = left <= TimeSpan.Zero ? Localize("pack_expired") : Localize("Ends_in", Describe(left));
    }

    private string Describe(TimeSpan left) =>
        IsShort ? TimeFormat.ToShowRoughTime(left) : left.Days > 0 ? TimeFormat.ToShowTime_dhm(left) : TimeFormat.ToShowShortTime(left);
}
