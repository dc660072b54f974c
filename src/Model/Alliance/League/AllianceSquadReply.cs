using Quendrix.Model.Squad;
using Quendrix.Model.Wire;

namespace Quendrix.Model.Alliance.League;

/// <summary>The squad that an alliance sends to the league.</summary>
/// <param name="AllianceOriginalPlayerClub">Which member has lent each player.</param>
public sealed record AllianceSquadReply(SquadData AllianceSquadData, Dictionary<Guid, Guid> AllianceOriginalPlayerClub) : ServerReply;
