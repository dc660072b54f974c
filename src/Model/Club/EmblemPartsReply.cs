using Quendrix.Model.Wire;

namespace Quendrix.Model.Club;

/// <summary>What emblems can be made of.</summary>
public sealed record EmblemPartsReply(CustomEmblem EmblemParts) : ServerReply;
