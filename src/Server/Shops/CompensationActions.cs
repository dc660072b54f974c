using Quendrix.Model.Finance;
using Quendrix.Model.Rewards;
using Quendrix.Model.Shops;
using Quendrix.Server.Actions;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Shops;

/// <summary>
/// Hands out the gifts of the published sheet, and one to whoever came by an invitation. Each manager gets each of them once.
/// </summary>
public sealed class CompensationActions : Feature
{
    private static readonly CompensationSheet Sheet = new();

    public CompensationReply ClaimCompensateReward(CompensationModel compensateReward)
    {
        Refusal.If(!compensateReward.IsSealedWith(Work.Options.PassPhrase), "The claim isn't sealed with this server's pass phrase.");
        var claims = Work.GetOrAdd<CompensationClaims>(UserId);
        if (TakeFromSheet(claims, compensateReward.CompensateName) is not { } goods) return new CompensationReply(ClaimedSuccess: false);
        Purse.Receive(Income.Gift, goods);
        return new CompensationReply(ClaimedSuccess: true)
        {
            Reward = new()
            {
                ["Token"] = goods.Tokens, ["Cash"] = (int)goods.Cash, ["HealthPack"] = goods.HealthPacks, ["MoralePack"] = goods.MoralePacks,
                ["RestPack"] = goods.RestPacks,
            },
        };
    }

    private Goods? TakeFromSheet(CompensationClaims claims, string name)
    {
        var gift = CompensationTotalReceivedData.Parse(Sheet.Read(Work.Options.Folder, Now), language: "").Find(gift => gift.CompensateName == name);
        if (gift == null) return TakeInvitation(claims);
        if (!gift.IsActive(Now) || !claims.Names.Add(name)) return null;
        return gift.GetGoods(Balance.Money.Items, Balance.Money.BaseMoneyPerLeagueLevel.GetBaseMoneyByLevel(Club.ClubLevel));
    }

    /// <summary>Invitations have names of their own, which say nothing: who was invited has a mentor.</summary>
    private Goods? TakeInvitation(CompensationClaims claims)
    {
        if (claims.HasInvitation || !Club.HasMentor) return null;
        claims.HasInvitation = true;
        return Balance.Shops.Invitation;
    }
}
