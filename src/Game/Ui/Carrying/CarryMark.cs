namespace Quendrix.Game.Ui.Carrying;

/// <summary>What a place is to something that is being carried.</summary>
public enum CarryMark
{
    /// <summary>Nothing is carried, or it has nothing to do with this place.</summary>
    None,

    /// <summary>It was picked up here.</summary>
    Source,

    /// <summary>It may be put down here.</summary>
    Allowed,

    /// <summary>It may be put down here, and hangs over it now.</summary>
    Aimed,

    /// <summary>It can't be put down here.</summary>
    Refused,
}
