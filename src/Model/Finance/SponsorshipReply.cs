using Quendrix.Model.Wire;

namespace Quendrix.Model.Finance;

public sealed record SponsorshipReply(SponsorshipOption SignedOption, DateTime EndDate) : ServerReply;
