using Quendrix.Model.Wire;

namespace Quendrix.Model.Alliance;

public sealed record ChannelsReply(List<ChannelData> AvailableChannel) : ServerReply;
