namespace Quendrix.Model.Alliance;

/// <summary>What a club is in its alliance, and so what it may do there.</summary>
public enum AllianceRole
{
    Undefined = -1,
    Captain,
    ViceCaptain,
    Memeber,
}
