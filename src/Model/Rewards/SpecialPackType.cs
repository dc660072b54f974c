namespace Quendrix.Model.Rewards;

public enum SpecialPackType
{
    Token,
    StarterPack,

    /// <summary>Of a weekend or a season.</summary>
    EventPack,

    /// <summary>The gift for watching a video.</summary>
    AdsPack,
}
