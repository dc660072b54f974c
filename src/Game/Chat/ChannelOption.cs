using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Chat;

/// <summary>The channels of alliances as a drop-down offers them to whoever founds one there.</summary>
public static class ChannelOption
{
    /// <summary>What invites to choose stands first and, like those that are full, can't be chosen itself.</summary>
    public static IReadOnlyList<DropDownOption> Of(IEnumerable<ChannelData> channels) =>
    [
        new DropDownOption(Localize("select_channel")) { CanBeChosen = false },
        .. channels.Select(static channel => IsFull(channel)
            ? new DropDownOption(Localize("channel_full", channel.Name)) { CanBeChosen = false }
            : new DropDownOption(channel.Name)),
    ];

    public static bool IsFull(ChannelData channel) =>
        channel.AllianceList.Count >= DataManager.Instance.AllianceConfigHelper.GetMaxAlliancePerChannel();
}
