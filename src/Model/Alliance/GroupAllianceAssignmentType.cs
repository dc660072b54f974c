namespace Quendrix.Model.Alliance;

public enum GroupAllianceAssignmentType
{
    Undefined = -1,
    Train50Time,
    Train100Time,
    Train200Time,
    Train400Time,
    Win30Cup,
    Win60Cup,
    Win120Cup,
    Win240Cup,
    Win5League,
    Win10League,
    Win20League,
    Win40League,
}
