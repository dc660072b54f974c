namespace Quendrix.Server.Data;

/// <summary>What a unique name belongs to.</summary>
public enum NameKind
{
    /// <summary>A club, by the name its players read.</summary>
    Club,

    /// <summary>An account, by the hash of its device.</summary>
    Device,

    /// <summary>An account, by its social account.</summary>
    Facebook,

    /// <summary>An account, by the id of its club.</summary>
    Manager,

    /// <summary>An alliance, by the name everybody reads.</summary>
    Alliance,

    /// <summary>An alliance, by the key that lets clubs in.</summary>
    AllianceKey,
}
