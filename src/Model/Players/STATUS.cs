namespace Quendrix.Model.Players;

/// <summary>What a manager should know of a player at first sight. A warning is for a contract that ends with the season.</summary>
public enum STATUS { NONE, PRE_WARNING, WARNING, EXHAUST, INJURY }
