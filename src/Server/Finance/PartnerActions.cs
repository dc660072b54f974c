using Quendrix.Model.Account;
using Quendrix.Model.Finance;
using Quendrix.Model.Rewards;
using Quendrix.Server.Actions;
using static Quendrix.Server.Balance.Money;

namespace Quendrix.Server.Finance;

/// <summary>
/// Contracts with a sponsor and with a broadcaster, one of each at a time. No club is offered any yet, so that only developers can sign.
/// </summary>
public sealed class PartnerActions : Feature
{
    /// <summary>Of a season. Later there is little left to bet on.</summary>
    private const int LastDayToGamble = 25;

    /// <summary>Pays for the whole contract when it is signed.</summary>
    public SponsorshipReply RegisterSponsorship(SponsorshipOption option)
    {
        CheckForDevelopers();
        Refusal.If(Sponsorships.isLock || !Sponsorships.LeadDay.ContainsKey((int)option), "sponsor_unavailable");
        Refusal.If(Club.SponsorshipSigned != SponsorshipOption.None && Club.SponsorshipEndDate > Now, "error_contract_runs");
        Refusal.If(Club.ClubLevel < Sponsorships.UnlockLv[(int)option], "error_club_level");
        Refusal.If(!Club.Competitives.ContainsKey(CompetitiveType.League), "opens_in_season");

        var days = Sponsorships.LeadDay[(int)option];
        (Club.SponsorshipSigned, Club.SponsorshipEndDate) = (option, Now.AddDays(days));
        Purse.Receive(Income.Sponsorship, new Goods { Cash = Sponsorships.Money[(int)option] * days });
        return new SponsorshipReply(option, Club.SponsorshipEndDate) { ClubData = Club };
    }

    /// <summary>Pays once a season: else signing and cancelling in turns would be a business.</summary>
    public TVRightsReply RegisterTVRights(TVRightOption option)
    {
        CheckForDevelopers();
        var terms = TVRights.GetOption(option);
        Refusal.If(terms.Count == 0, "There is no such contract.");
        Refusal.If(option == TVRightOption.Gamble && (Now - User.LeagueStartTimeStamp).Days >= LastDayToGamble, "gamble_unavailable");
        Refusal.If(Club.CurrentTVRightOption != TVRightOption.None, "error_contract_runs");
        Refusal.If(Club.ClubLevel < terms["UnlockLv"], "error_club_level");

        var isPaid = Club.TVRights.LastClaimedDate < User.LeagueStartTimeStamp;
        Club.TVRights = new TVRightModel { Option = option, StartDate = Now, LastClaimedDate = isPaid ? Now : Club.TVRights.LastClaimedDate };
        if (isPaid) Purse.Receive(Income.Sponsorship, new Goods { Tokens = terms["DefaultToken"] });
        return new TVRightsReply(Success: true, Club.TVRights) { ClubData = Club };
    }

    public TVRightsReply CancelTVRights()
    {
        Refusal.If(Club.CurrentTVRightOption == TVRightOption.None, "error_no_contract");
        Purse.Pay(Expense.Shop, new Goods { Tokens = TVRights.TokenForUnregister });
        Club.TVRights = new TVRightModel { LastClaimedDate = Club.TVRights.LastClaimedDate };
        return new TVRightsReply(Success: true, Club.TVRights) { ClubData = Club };
    }
}
