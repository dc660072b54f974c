using Quendrix.Model.Wire;

namespace Quendrix.Model.Social;

/// <param name="Finished">This week's world ranking is known, and the club's place stands in its record.</param>
public sealed record CalibrationReply(bool Finished) : ServerReply;
