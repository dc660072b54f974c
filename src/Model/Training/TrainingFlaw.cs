namespace Quendrix.Model.Training;

/// <summary>Why players learn less than they could. What to say of it has the same number.</summary>
public enum TrainingFlaw { None, TooAlike, TooFewPlayers, TooEasy, TooHard }
