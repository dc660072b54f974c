using Newtonsoft.Json;
using Quendrix.Server.Data;

namespace Quendrix.Server.Alliance.Playoffs;

/// <summary>What a club has played for its alliances. It has the club's id.</summary>
[Kind("AllianceTally")]
public sealed class AllianceTally
{
    public int Played { get; set; }
    public int Won { get; set; }

    /// <summary>In percent.</summary>
    [JsonIgnore]
    public float WinRate => Played == 0 ? 0 : 100f * Won / Played;

    public void Count(bool isWon) => (Played, Won) = (Played + 1, Won + (isWon ? 1 : 0));
}
