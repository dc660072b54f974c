namespace Quendrix.Model.Training;

/// <summary>What one drill brought all players together.</summary>
public sealed record DrillResult(string DrillName, List<AttributeGain> AttributeGained);
