using Quendrix.Model.Wire;

namespace Quendrix.Model.Club;

/// <summary>What jerseys can be made of.</summary>
public sealed record JerseyPartsReply(CustomJersey JerseyParts) : ServerReply;
