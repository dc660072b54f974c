namespace Quendrix.Model.Rewards;

public enum InAppItemType
{
    HealthPack,
    MoralePack,
    Cash,
    RestPack,
    Token,

    /// <summary>Favour, the currency of the alliance shop.</summary>
    Faver,
}
