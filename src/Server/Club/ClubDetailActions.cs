using Quendrix.Model.Club;
using Quendrix.Model.Nations;
using Quendrix.Model.Rewards;
using Quendrix.Model.Wire;
using Quendrix.Server.Account;
using Quendrix.Server.Actions;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Club;

/// <summary>What the club is called, and what waits for it.</summary>
public sealed class ClubDetailActions : Feature
{
    /// <summary>
    /// All names come together; those that stay cost nothing. The club's own name can be changed once for free, later for tokens; that of
    /// the stadium always costs some.
    /// </summary>
    public ServerReply ChangeClubDetail(string clubName, string fanClubName, string city, string country, string stadiumName)
    {
        CheckSeasonNotStarting();
        var prices = Balance.Money.Prices(Now);
        if (clubName.Trim() != Club.Name)
        {
            if (Club.clubNameChanged) Pay(prices.TokenCostForChangeClubDetail);
            Names.RenameClub(Work, Club, clubName);
            Club.clubNameChanged = true;
        }
        if (stadiumName.Trim() != Club.StadiumName)
        {
            Pay(prices.TokenCostForChangeStadiumDetail);
            Club.StadiumName = Names.CheckPlace(stadiumName);
        }
        if (fanClubName.Trim() != Club.FanClub) Club.FanClub = Names.CheckFanClub(fanClubName);
        if (city.Trim() != Club.City) Club.City = Names.CheckPlace(city);
        if (country != Club.Country) MoveTo(country);
        return new ServerReply { ClubData = Club };
    }

    /// <summary>One of those that wait. It isn't worn yet.</summary>
    public ServerReply ClaimGiftItem(Guid giftID)
    {
        var gifts = Club.GiftItem;
        if (gifts.JerseyGift.TryGetValue(giftID, out var jersey))
        {
            if (--jersey.Owned < 1) gifts.JerseyGift.Remove(giftID);
            Club.Receive(new ClubJerseyData(jersey));
        }
        else if (gifts.EmblemGift.TryGetValue(giftID, out var emblem))
        {
            if (--emblem.Owned < 1) gifts.EmblemGift.Remove(giftID);
            Club.Receive(new ClubEmblemData(emblem));
        }
        else throw new Refusal("error_no_gift");
        return new ServerReply { ClubData = Club };
    }

    private void Pay(int tokens) => Purse.Pay(Expense.Identity, new Goods { Tokens = tokens });

    private void MoveTo(string country)
    {
        Refusal.If(!NationUtil.Nations.Any(nation => nation.ThreeLetterCode == country), "error_nation");
        Club.Country = country;
    }
}
