namespace Quendrix.Game.Squad.Formations;

/// <summary>Whose fielders are shown.</summary>
public enum PlayerTeam { Home, Both, Away }
