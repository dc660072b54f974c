using Quendrix.Model.Alliance;
using Quendrix.Model.Alliance.Sponsors;
using Quendrix.Model.Rewards;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Alliance.Sponsors;

/// <summary>Sponsors cost the alliance's fund something each day, and give every member something.</summary>
public sealed class AllianceSponsorActions : AllianceFeature
{
    public AllianceSponsorReply GetAllianceSponsorContent(Guid allianceID) => Describe(Enter(allianceID));

    public AllianceSponsorReply SignAllianceSponsor(Guid allianceID, string sponsorDescription)
    {
        var (alliance, book, offer) = EnterToChange(allianceID, sponsorDescription);
        AllianceRule.Refuse(offer.UnlockedLevel > alliance.Level, "error_al_sponsor_level");
        AllianceRule.Refuse(alliance.Fund < offer.Upkeep, "error_alliance_fund");
        if (!book.IsSigned(offer.Description)) Change(alliance, book, offer.Description, new SponsorContract(Now));
        return Describe(alliance);
    }

    public AllianceSponsorReply UnsignAllianceSponsor(Guid allianceID, string sponsorDescription)
    {
        var (alliance, book, offer) = EnterToChange(allianceID, sponsorDescription);
        if (book.IsSigned(offer.Description))
            Change(alliance, book, offer.Description, book.Contracts[offer.Description] with { UnsignedTime = Now });
        return Describe(alliance);
    }

    public AllianceSponsorReply ClaimAllianceSponsorReward(Guid allianceID)
    {
        var alliance = Enter(allianceID);
        AllianceRule.Refuse(!new SponsorDesk(Work, alliance).Book.Rewards.Remove(ClubId, out var rewards), "error_reward_claimed");
        Purse.Receive(Income.Alliance, Goods.Sum(rewards!));
        return Describe(alliance);
    }

    private void Change(AllianceData alliance, SponsorBook book, string sponsor, SponsorContract contract)
    {
        book.Contracts[sponsor] = contract;
        Work.Tell(new SponsorChanged(ClubId, alliance.ID, Now, sponsor, book.IsSigned(sponsor)));
    }

    private (AllianceData, SponsorBook, AllianceSponsorRewardConfig) EnterToChange(Guid allianceID, string sponsor)
    {
        var alliance = EnterAsLeader(allianceID);
        AllianceRule.Refuse(!Balance.AllianceRules.Sponsors.SponsorReward.TryGetValue(sponsor, out var offer), "sponsor_unavailable");
        return (alliance, new SponsorDesk(Work, alliance).Book, offer!);
    }

    private AllianceSponsorReply Describe(AllianceData alliance)
    {
        var book = new SponsorDesk(Work, alliance).Book;
        return new(AllianceError.Success, new AllianceSponsorContent
        {
            AllianceLevel = alliance.Level,
            AllianceName = alliance.Name,
            Role = alliance.GetRole(ClubId),
            Sponsors =
            [
                .. Balance.AllianceRules.Sponsors.SponsorReward.Values.Select(offer => Describe(offer, book.Contracts.GetValueOrDefault(offer.Description))),
            ],
            Rewards = book.Rewards.GetValueOrDefault(ClubId, []),
            LastRewardUpdate = book.LastRewardUpdate,
        });
    }

    private AllianceSponsorContentItem Describe(AllianceSponsorRewardConfig offer, SponsorContract? contract) => new()
    {
        Description = offer.Description,
        Reward = offer.Reward,
        GeneratedTime = offer.GeneratedTime,
        UpKeep = offer.Upkeep,
        UnlockedLevel = offer.UnlockedLevel,
        SignedTime = contract?.SignedTime ?? default,
        UnsignedTime = contract?.UnsignedTime ?? default,
        GiveRewardTime = contract is null ? default : SponsorDesk.GetNextReward(contract, offer.GeneratedTime, Now),
    };
}
