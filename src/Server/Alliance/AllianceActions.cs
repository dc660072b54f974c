using System.Globalization;
using Quendrix.Model.Alliance;
using Quendrix.Server.Actions;

namespace Quendrix.Server.Alliance;

/// <summary>What ties clubs together.</summary>
public sealed class AllianceActions : Feature
{
    /// <summary>All of it as texts, for so the game reads them.</summary>
    public ClubAllianceReply GetClubAllianceData() => new(new Dictionary<string, string>
    {
        ["AllianceID"] = $"{Club.AllianceID}",
        ["JoinedAlliance"] = $"{Club.JoinedAlliance}",
        ["LastJoinedAlliance"] = Club.LastJoinedAlliance.ToString("dd/MM/yyyy HH:mm:ss", CultureInfo.InvariantCulture),
    });
}
