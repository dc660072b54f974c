using Quendrix.Model.Squad;

namespace Quendrix.Server.Live.Engine;

/// <summary>A side as it goes into a match.</summary>
/// <param name="Squad">A legal one.</param>
/// <param name="Training">By how many percent it is better at some skills, see <see
/// cref="Quendrix.Model.Training.TrainingRules.Bonuses"/>.</param>
/// <param name="InjuryRisk">1 is as usual.</param>
internal sealed record MatchSide(SquadData Squad, IReadOnlyDictionary<string, int> Training, double InjuryRisk = 1);
