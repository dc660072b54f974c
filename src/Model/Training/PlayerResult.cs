namespace Quendrix.Model.Training;

/// <summary>What a training brought one player.</summary>
/// <param name="AttributeGained">The largest gain first.</param>
/// <param name="StarUp">He is worth a star more than before.</param>
public sealed record PlayerResult(Guid PlayerID, List<AttributeGain> AttributeGained, bool StarUp);
