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
    public void Begin(PackCampaign campaign)
    {
        if (campaign.WeekendPack is { } number) SetAvailableWeekendPack(number, campaign.Start, campaign.End);
        else SetAvailableEventPack(campaign.Name, campaign.Start, campaign.End);
    }

    public void SetAvailableWeekendPack(int number, DateTime start, DateTime end) =>
        Offer(pack => pack.Name.StartsWith("Weekends Pack", StringComparison.Ordinal) &&
            int.TryParse(pack.Name.Split(' ')[^1], out var last) && last == number, start, end);

    public void SetAvailableEventPack(string name, DateTime start, DateTime end) =>
        Offer(pack => pack.Name.StartsWith(name, StringComparison.Ordinal), start, end);

    /// <summary>An event pack that is on offer already stays.</summary>
    private void Offer(Predicate<SpecialPack> isMeant, DateTime start, DateTime end)
    {
        if (Find(SpecialPackType.EventPack, isMeant) is not { } pack) return;
        if (!specialPacks.TryAdd(SpecialPackType.EventPack, pack)) return;
        pack.StartCampaignDate = start;
        pack.TotalCampaignDay = (end - start).Days;
    }

    private SpecialPack? Find(SpecialPackType type, Predicate<SpecialPack> isMeant) =>
        AllSpecialPacks.GetValueOrDefault(type)?.Find(isMeant);
}
