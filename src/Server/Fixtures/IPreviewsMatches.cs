using Quendrix.Model.Fixtures;
using Quendrix.Server.Data;

namespace Quendrix.Server.Fixtures;

/// <summary>Knows matches that belong to no season, and who comes to them. Found by itself.</summary>
internal interface IPreviewsMatches
{
    /// <summary>Null when it doesn't know the match, or the club has nothing to do with it.</summary>
    MatchPreviewData? Preview(Work work, Guid club, Guid match);
}
