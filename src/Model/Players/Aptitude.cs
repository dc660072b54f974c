namespace Quendrix.Model.Players;

/// <summary>The hand a player prefers.</summary>
public enum Aptitude { Left, Right, Either }
