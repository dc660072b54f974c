namespace Quendrix.Model.Players;

/// <summary>Batsman, bowler and all-rounder; player records carry the member's name.</summary>
public enum ROLES { NONE, BT, BL, AR }
