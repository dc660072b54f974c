namespace Quendrix.Model.Finance;

/// <summary>How far a manager can go with what he asks of fans and promises to players.</summary>
public static class MatchPrices
{
    public const int HighestTicket = 70;
    public const int HighestWinBonus = 4;
}
