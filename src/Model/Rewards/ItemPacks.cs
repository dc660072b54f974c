using Quendrix.Model.Containers;

namespace Quendrix.Model.Rewards;

/// <summary>What members give each other has one number in the club and another in the chat.</summary>
public static class ItemPacks
{
    public static readonly Map<InAppItemType, ItemPackType> InChat = new(new()
    {
        [InAppItemType.HealthPack] = ItemPackType.HealthPack,
        [InAppItemType.MoralePack] = ItemPackType.Morale,
        [InAppItemType.RestPack] = ItemPackType.RestPack,
    });
}
