using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Rewards;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance;
using Quendrix.Model.Alliance.Sponsors;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Alliance.Sponsors;

/// <summary>Who supports the alliance, who could, and what they have gathered for the manager.</summary>
internal sealed class AllianceSponsorUI : SharedTab
{
    private readonly OfferCards cards = new() { CardHeight = 356, Spacing = 16, Padding = new Insets(24, 10) };
    private readonly Amount total = new(UIManager.IconType.Fund) { Style = Lettering.Strong };
    private readonly TextButton claimButton;
    private AllianceSponsorContent? data;

    public AllianceSponsorUI()
    {
        Add(cards);
        Add(new Panel
        {
            Height = 92, Fill = Surface.Foot, Flow = new RowFlow { Spacing = 14, Padding = new Insets(28, 0) },
            Children =
            [
                new Label { Text = Localize("total_upkeep"), Style = Lettering.Body, SmallestSize = Lettering.Smallest }, total, new Gap(),
                claimButton = new TextButton(Localize("claim_all"), OnClickToClaimAll) { Weight = ButtonWeight.Gold, Interactable = false },
            ],
        });
    }

    private static NetworkController Server => NetworkController.Instance;

    protected override void Load() => Server.GetAllianceSponsorContent(Alliance).Quietly().Then(reply =>
    {
        if (Describe(reply.Content) != Describe(data)) PopulateData(reply);
    });

    /// <summary>What the cards show. While it stays the same they do too, and a signature is drawn to its end.</summary>
    private static string Describe(AllianceSponsorContent? content)
    {
        if (content is null) return "";
        var contracts = content.Sponsors.Select(static sponsor => sponsor.IsCurrentlySigned ? sponsor.GiveRewardTime : default);
        return $"{content.AllianceName} {content.AllianceLevel} {content.Role} {content.Rewards.Count} {string.Join(' ', contracts)}";
    }

    private void PopulateData(AllianceSponsorReply reply)
    {
        data = reply.Content;
        cards.Show([.. data.Sponsors.Select(Make)]);
        var upkeep = data.Sponsors.Where(static sponsor => sponsor.IsCurrentlySigned).Sum(static sponsor => sponsor.UpKeep);
        total.Text = upkeep == 0 ? Localize("al_no_upkeep") : AllianceSponserCard.PerDay(upkeep);
        claimButton.Interactable = data.Rewards.Count > 0;
        AllianceManager.Instance.TakeRewards(AllianceManager.Instance.HasAssignmentReward, claimButton.Interactable);
    }

    private AllianceSponserCard Make(AllianceSponsorContentItem sponsor) =>
        new(sponsor, data!) { Width = 0, Grow = 1, Sign = Sign, Unsign = Unsign, CanTurn = CanTurn };

    /// <summary>Tells everybody else that only leaders may sign sponsors.</summary>
    private bool IsLeader()
    {
        var isLeader = data?.Role is AllianceRole.Captain or AllianceRole.ViceCaptain;
        if (!isLeader) UIManager.inst!.ShowNotification(Localize("backdrop_alsponsor_notice_sign_permission"));
        return isLeader;
    }

    /// <summary>One at a time shows its other side.</summary>
    private bool CanTurn(AllianceSponserCard turned)
    {
        if (!IsLeader()) return false;
        foreach (var card in cards.All<AllianceSponserCard>().Where(card => card != turned)) card.TurnBack();
        return true;
    }

    private void Sign(AllianceSponsorContentItem sponsor)
    {
        if (IsLeader()) Server.SignAllianceSponsor(Alliance, sponsor.Description).WithLoader().Then(reply =>
        {
            PopulateData(reply);
            cards.All<AllianceSponserCard>().First(card => card.Sponsor == sponsor.Description).AnimStart_SignCard();
        });
    }

    private void Unsign(AllianceSponsorContentItem sponsor) => Server.UnsignAllianceSponsor(Alliance, sponsor.Description).WithLoader().Then(reply =>
    {
        PopulateData(reply);
        UIManager.inst!.ShowNotification(Localize("backdrop_alsponsor_has_been_cancel"));
    });

    private void OnClickToClaimAll()
    {
        var rewards = data!.Rewards;
        UIManager.inst!.Show(new ClaimRewardListPopup(rewards, isWanted =>
        {
            if (isWanted) Server.ClaimAllianceSponsorReward(Alliance).WithLoader().Then(reply =>
            {
                PopulateData(reply);
                var goods = Goods.Sum(rewards);
                AnalyticManager.Instance.Report(AnalyticEventID.Claim_Alliance_Sponsor,
                    ("claimHealth", goods.HealthPacks), ("claimRest", goods.RestPacks), ("claimMorale", goods.MoralePacks), ("claimGBar", goods.Tokens));
                UIManager.inst!.Show(new RewardItemPopup(goods));
            });
        }));
    }
}
