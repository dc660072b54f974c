using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Game.Videos;
using Quendrix.Model.Training;

namespace Quendrix.Game.Training.Sponsors;

/// <summary>Sponsors reward a day of training. The manager takes one of their offers, which videos can raise.</summary>
public sealed class TrainingRewardPopup : BasePopup
{
    private const int Most = 3;
    private const float delay = 0.3f;

    private readonly Label infoText = new() { Text = Localize("training_reward_text"), Style = Lettering.Body, Wraps = true };
    private readonly Row cardList = new(24, vertical: Align.Stretch) { Name = "offers", Height = 490 };
    private readonly VideoButton adsButton;
    private SponsorCardNode? selectedCard;
    private int getX = 1;

    public TrainingRewardPopup()
    {
        Frame = new PopupFrame(Localize("training_reward"), width: 1180)
        {
            Body = [infoText, cardList],
            Foot =
            [
                new Gap(),
                adsButton = new VideoButton("", Placement, GetMore),
                new TextButton(Localize("claim"), Claim) { Weight = ButtonWeight.Gold },
            ],
        };
        Frame.HasFoot = false;
    }

    private static NetworkController Server => NetworkController.Instance;

    private static VideoAdsManager Videos => VideoAdsManager.Instance;

    private string Placement => $"TrainingReward_Boost{getX}";

    public override void Activate()
    {
        base.Activate();
        Server.GetTrainingRewards().WithLoader().Then(reply =>
        {
            getX = reply.Multiplier ?? 1;
            Deal(reply.TrainingReward);
        }).Otherwise(GiveUp);
    }

    /// <summary>The offer is gone.</summary>
    private void GiveUp(string error)
    {
        Dismiss();
        ServerError.Tell(error);
    }

    private void Deal(List<TrainingReward> rewards)
    {
        foreach (var (i, (reward, sponsor)) in rewards.Zip(Sponsor.UniqueRandomSponser(rewards.Count)).Index())
        {
            var card = cardList.Add(new SponsorCardNode(reward, sponsor, Pick));
            card.Multiply(getX);
            card.PlayAnimation(i * delay);
        }
    }

    /// <summary>The others step back. What was picked can't be changed for them.</summary>
    private void Pick(SponsorCardNode card)
    {
        if (selectedCard is not null) return;
        selectedCard = card;
        card.ShowRay();
        foreach (var other in cardList.All<SponsorCardNode>().Where(other => other != card)) other.Interactable = false;
        Frame.HasFoot = true;
        ShowNextVideo();
    }

    private void ShowNextVideo()
    {
        // There is nothing to wait for: tomorrow others make offers.
        adsButton.Active = getX == 1 || getX < Most && Videos.IsPlacementAvailable(Placement);
        adsButton.Offer(Localize("getx", getX + 1), Placement);
    }

    /// <summary>Only what the server has granted counts.</summary>
    private void GetMore() => Videos.ShowVideoAds(Placement, () => Server.WatchTrainingRewardAds(getX).WithLoader().Then(_ =>
    {
        getX++;
        VideoAdsManager.Report(getX == Most ? AnalyticEventID.Ads_Training_Reward_Boost_x3 : AnalyticEventID.Ads_Training_Reward_Boost_x2);
        selectedCard!.Multiply(getX);
        // Whoever left now would have watched for nothing.
        Frame.CloseButton.Active = isClickOverlayToclose = false;
        ShowNextVideo();
    }));

    private void Claim()
    {
        var (card, reward) = (selectedCard!, selectedCard!.Reward);
        Server.ClaimTrainingReward(reward).WithLoader().Otherwise(GiveUp).Then(_ =>
        {
            SoundManager.Instance.Play("congrat");
            AnalyticManager.Instance.Report(AnalyticEventID.Training_Reward, ("selectedItem", reward.Reward));
            UIManager.inst!.RewardCounters?.StartUpdatingItemsAmount();
            UIManager.inst.SetFlyObject(reward.Reward, card, (int)reward.Amount * getX);
            Dismiss();
        });
    }
}
