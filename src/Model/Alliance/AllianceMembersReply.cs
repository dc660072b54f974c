using Quendrix.Model.Wire;

namespace Quendrix.Model.Alliance;

public sealed record AllianceMembersReply(List<AllianceMemberInfo> AllianceMembersInfo) : ServerReply;
