namespace Quendrix.Model.Alliance;

public sealed record AllianceShortMemberInfo(string ManagerName, string ClubName);
