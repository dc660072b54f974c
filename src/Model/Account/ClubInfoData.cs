using Newtonsoft.Json;
using Quendrix.Model.Club;

namespace Quendrix.Model.Account;

/// <summary>The short reference to a club in matches, leaderboards and chat.</summary>
public struct ClubInfoData
{
    [JsonProperty("ClubID")]
    public Guid ID;
    public string? Name;
    public ClubEmblemData? EmblemData;
    public string? AllianceAvatar;

    /// <summary>False when a stored reference must be refreshed. The alliance doesn't count.</summary>
    public readonly bool IsSimilarData(ClubInfoData other) =>
        ID == other.ID && Name == other.Name && AreSimilar(EmblemData, other.EmblemData);

    private static bool AreSimilar(ClubEmblemData? one, ClubEmblemData? other) =>
        one == null || other == null ? one == other : one.IsSimilarData(other);
}
