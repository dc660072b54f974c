namespace Quendrix.Model.Players;

/// <summary>What promoters do for each player: the fame is there at once, and so many days later they are free again.</summary>
public static class PromoterTerms
{
    public const int Fame = 40, Days = 2;
}
