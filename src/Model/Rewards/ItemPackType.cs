namespace Quendrix.Model.Rewards;

/// <summary>The packs that shops and the chat know, in their own order.</summary>
public enum ItemPackType
{
    Cash,
    HealthPack,
    Morale,
    RestPack,
}
