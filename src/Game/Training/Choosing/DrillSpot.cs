using Quendrix.Model.Training;

namespace Quendrix.Game.Training.Choosing;

/// <summary>Where a drill can be taken from or put to: its card, or one of the training's slots.</summary>
internal readonly record struct DrillSpot(Drill? Card, int? Slot);
