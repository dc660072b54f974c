namespace Quendrix.Model.Alliance;

/// <summary>Whether one member fulfils an assignment or all together.</summary>
public enum AllianceAssignmentType
{
    Undefined = -1,
    Individual,
    Group,
}
