using Quendrix.Model.Wire;

namespace Quendrix.Model.Cup;

public sealed record CupOpponentReply(CupMatchingData CupMatchingData) : ServerReply;
