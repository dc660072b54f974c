namespace Quendrix.Model.Training;

public enum DrillType { Batting, Fielding, PhysicalMental }
