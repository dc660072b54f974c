using Quendrix.Model.Wire;

namespace Quendrix.Model.Club;

/// <summary>Emblems that can be bought as they are.</summary>
public sealed record PremiumEmblemsReply(List<ClubEmblemData> PremiumEmblems) : ServerReply;
