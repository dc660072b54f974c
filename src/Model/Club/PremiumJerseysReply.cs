using Quendrix.Model.Wire;

namespace Quendrix.Model.Club;

/// <summary>Jerseys that can be bought as they are.</summary>
public sealed record PremiumJerseysReply(List<ClubJerseyData> PremiumJerseys) : ServerReply;
