namespace Quendrix.Game.Squad.LineUp;

/// <summary>
/// What the table of the whole squad tells about the players. Whoever opens the page can ask for it, as for a <see
/// cref="LineUpTab"/>.
/// </summary>
public enum NodeType { General, Contract, Fame, Stats }
