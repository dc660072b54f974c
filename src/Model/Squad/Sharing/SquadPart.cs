namespace Quendrix.Model.Squad.Sharing;

/// <summary>What somebody has changed of a squad, the most telling first.</summary>
public enum SquadPart { Bench, Keeping, Field, PowerPlay, Batting, Bowling, Tactics }
