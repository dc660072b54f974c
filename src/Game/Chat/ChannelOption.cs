using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Chat;

/// <summary>The channels of alliances as a drop-down offers them.</summary>
public static class ChannelOption
{
    /// <summary>What invites to choose stands first and, like those that are full, can't be chosen itself.</summary>
    /// <param name="marksFull">For whoever founds an alliance there. Who only looks around may look into all of them.</param>
    public static IReadOnlyList<DropDownOption> Of(IEnumerable<ChannelData> channels, bool marksFull) =>
    [
        new DropDownOption(Localize("select_channel")) { CanBeChosen = false },
        .. channels.Select(channel => marksFull && IsFull(channel)
            ? new DropDownOption(Localize("channel_full", channel.Name)) { CanBeChosen = false }
            : new DropDownOption(channel.Name)),
    ];

    private static bool IsFull(ChannelData channel) => channel.AllianceList.Count >= DataManager.Instance.AllianceConfigHelper.GetMaxAlliancePerChannel();
}
