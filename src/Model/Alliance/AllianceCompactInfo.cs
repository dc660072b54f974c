namespace Quendrix.Model.Alliance;

/// <summary>What screens outside the alliance page know about the club's alliance.</summary>
public struct AllianceCompactInfo
{
    /// <summary>Null without an alliance.</summary>
    public string? AllianceName;
    public bool ParticipatedAllianceLeague;

    /// <summary>For an assignment, or from a sponsor.</summary>
    public bool IsRewardAvailable;
    public int TotalFavor;
    public bool IsCaptain;
    public bool IsViceCaptain;
    public int Level;
    public int Rank;
    public int Score;

    public readonly bool IsCaptainOrViceCaptain() => IsCaptain || IsViceCaptain;
}
