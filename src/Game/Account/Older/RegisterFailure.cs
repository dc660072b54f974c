namespace Quendrix.Game.Account.Older;

/// <summary>What can go wrong on the way to a new club. These names stand in the reports.</summary>
internal enum RegisterFailure
{
    DupName,
    BanName,

    /// <summary>The list of countries was closed without a choice.</summary>
    Country,

    /// <summary>The server refused.</summary>
    Other,
}
