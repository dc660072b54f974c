namespace Quendrix.Model.Finance;

/// <summary>The sponsorship contracts, each value by the number of its <see cref="SponsorshipOption"/>.</summary>
public sealed class SponsorshipData
{
    public Dictionary<int, string> SponsorshipName { get; set; } = [];

    /// <summary>Length in days.</summary>
    public Dictionary<int, int> LeadDay { get; set; } = [];

    /// <summary>Paid per day.</summary>
    public Dictionary<int, decimal> Money { get; set; } = [];

    /// <summary>The club level it needs.</summary>
    public Dictionary<int, int> UnlockLv { get; set; } = [];

    /// <summary>No sponsorship can be had, nor the gamble among the TV rights.</summary>
    public bool isLock { get; set; }
}
