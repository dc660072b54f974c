using Quendrix.Model.Alliance;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Alliance.Sponsors;

/// <summary>Pays the sponsors of an alliance at each midnight and hands out what they give. Whoever can't be paid any more leaves.</summary>
internal sealed class SponsorDesk(Work work, AllianceData alliance)
{
    /// <summary>The computer's captains sign whom their fund can pay for so many days.</summary>
    private const int DaysInHand = 20;

    public SponsorBook Book { get; } = work.GetOrAdd<SponsorBook>(alliance.ID);

    private static IEnumerable<AllianceSponsorRewardConfig> Offers => Balance.AllianceRules.Sponsors.SponsorReward.Values;

    /// <summary>The first midnight at which a reward comes after a time.</summary>
    public static DateTime GetNextReward(SponsorContract contract, int days, DateTime time) =>
        contract.SignedTime.Date.AddDays(((time.Date - contract.SignedTime.Date).Days / days + 1) * days);

    public void Settle(DateTime until)
    {
        if (Book.PaidUntil == default) Book.PaidUntil = until.Date;
        while (Book.PaidUntil < until.Date)
        {
            Book.PaidUntil = Book.PaidUntil.AddDays(1);
            foreach (var offer in Offers) SettleDay(offer, Book.PaidUntil);
        }
        if (Neighbours.Includes(work, alliance.Captain)) SignAsCaptain(until);
    }

    private void SettleDay(AllianceSponsorRewardConfig offer, DateTime midnight)
    {
        if (!Book.IsSigned(offer.Description) || Book.Contracts[offer.Description] is var contract && contract.SignedTime >= midnight)
            return;
        if (alliance.Fund < offer.Upkeep)
        {
            Book.Contracts[offer.Description] = contract with { UnsignedTime = midnight };
            work.Tell(new SponsorChanged(alliance.Captain, alliance.ID, midnight, offer.Description, IsSigned: false));
            return;
        }
        alliance.Fund -= offer.Upkeep;
        if ((midnight - contract.SignedTime.Date).Days % offer.GeneratedTime != 0) return;
        foreach (var member in alliance.Member.Keys.Where(member => !Neighbours.Includes(work, member))) Give(member, offer);
        Book.LastRewardUpdate = midnight;
    }

    private void Give(Guid member, AllianceSponsorRewardConfig offer)
    {
        if (!Book.Rewards.TryGetValue(member, out var rewards)) Book.Rewards[member] = rewards = [];
        var (name, amount) = (offer.Reward.reward, offer.Reward.amount);
        rewards[name] = Math.Min(rewards.GetValueOrDefault(name) + amount, Balance.AllianceRules.Sponsors.MaxReward[name]);
    }

    private void SignAsCaptain(DateTime time)
    {
        foreach (var offer in Offers.Where(offer => offer.UnlockedLevel <= alliance.Level && !Book.IsSigned(offer.Description)))
        {
            var upkeep = offer.Upkeep + Offers.Where(other => Book.IsSigned(other.Description)).Sum(static other => other.Upkeep);
            if (alliance.Fund >= DaysInHand * upkeep) Book.Contracts[offer.Description] = new SponsorContract(time);
        }
    }
}
