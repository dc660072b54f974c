using Quendrix.Model.Live;
using Quendrix.Model.Wire;

namespace Quendrix.Model.Alliance.League;

public sealed record AllianceMatchDetailReply(MatchRecordDetail MatchRecordDetail) : ServerReply;
