namespace Quendrix.Model.Finance;

/// <summary>What a league match pays, in parts of its usual money: winners get more of it than losers.</summary>
public static class MatchMoney
{
    public const decimal OfWin = 1.6m, OfDefeat = 0.36m;
}
