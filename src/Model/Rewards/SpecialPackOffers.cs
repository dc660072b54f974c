using Quendrix.Model.Shops;

namespace Quendrix.Model.Rewards;

/// <summary>All packs the server knows, and the one of each type that is on offer.</summary>
public sealed class SpecialPackOffers
{
    private readonly Dictionary<SpecialPackType, SpecialPack> specialPacks = [];

    /// <summary>The starter pack is on offer from the start.</summary>
    public SpecialPackOffers(Dictionary<SpecialPackType, List<SpecialPack>> allSpecialPacks)
    {
        AllSpecialPacks = allSpecialPacks;
        if (Find(SpecialPackType.StarterPack, _ => true) is { } starter) specialPacks.Add(SpecialPackType.StarterPack, starter);
    }

    public Dictionary<SpecialPackType, List<SpecialPack>> AllSpecialPacks { get; }

    public IReadOnlyDictionary<SpecialPackType, SpecialPack> SpecialPacks => specialPacks;

    /// <summary>The pack of the event is on offer from now on.</summary>
    /// <remarks>One that is on offer already stays.</remarks>
    public void Begin(PackCampaign campaign)
    {
        if (Find(SpecialPackType.EventPack, campaign.IsFor) is not { } pack || !specialPacks.TryAdd(SpecialPackType.EventPack, pack)) return;
        pack.StartCampaignDate = campaign.Start;
        pack.TotalCampaignDay = (campaign.End - campaign.Start).Days;
    }

    public void SetAvailableWeekendPack(int number, DateTime start, DateTime end) => Begin(new PackCampaign(PackCampaign.Weekends, start, end, number));

    public void SetAvailableEventPack(string name, DateTime start, DateTime end) => Begin(new PackCampaign(name, start, end, WeekendPack: null));

    private SpecialPack? Find(SpecialPackType type, Predicate<SpecialPack> isMeant) =>
        AllSpecialPacks.GetValueOrDefault(type)?.Find(isMeant);
}
