using Quendrix.Game.Account;
using Quendrix.Game.Club.Items;
using Quendrix.Game.Core;
using Quendrix.Game.Cup.Prizes;
using Quendrix.Game.Players;
using Quendrix.Game.Rewards;
using Quendrix.Game.Rewards.Achievements;
using Quendrix.Game.Rewards.Levels;
using Quendrix.Game.Shops;
using Quendrix.Game.Social.Fame;
using Quendrix.Game.Social.Rating;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Rewards;
using Quendrix.Model.Cup;
using Quendrix.Model.Players;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Debug.Tools;

/// <summary>Popups that one rarely gets to see by playing. What they promise isn't paid.</summary>
internal sealed class SurpriseTools : DebugTool
{
    private static readonly Goods reward = new() { Cash = 50, Tokens = 5, RestPacks = 3 };

    public override string Name => "Surprises";

    public override IEnumerable<(string Name, Action Run)> Actions =>
    [
        ("Reward", Open(static () => new RewardItemPopup(reward))),
        ("Reward on a card", Open(static () => new ClaimedRewardPopup(reward))),
        ("Reward of the day", Open(static () => new DailyRewardPopup(DataManager.Instance.DailyRewardData!))),
        ("New level", Open(static () => new ManagerLevelUpPopup(UserManager.Instance.ClubData!.ManagerLevel + 1, reward))),
        ("Achievement", Open(static () => new AchievementUnlockPopup(
            DataManager.Instance.Achievements[Random.Shared.Next(DataManager.Instance.Achievements.Count)]))),
        ("New jersey", Open(static () => new JerseyGetPopup(UserManager.Instance.ClubData!.GetActiveJerseyData()!, FacebookShareId.BuyJersey, ""))),
        ("Champions", Open(static () => new TournamentRewardPopup(new TournamentRewardData { Place = 1, TokenPrice = 20, CashPrice = 500 }))),
        ("Cup winners", Open(static () => new CupResultPopup(new UnclaimedCupReward
        {
            CupName = "T20 Cup", Place = 1, Cash = 100, Tokens = 3,
        }, static () => { }))),
        ("More famous", Open(static () => new ClubTierPopup(TierChangeType.TierUp))),
        ("Among the first 100", Open(static () => new ClubTierPopup(TierChangeType.WorldRankUp100Entry))),
        ("Player signed", Open(static () => new PlayerSignedPopup(AnyPlayer))),
        ("Player stronger", Open(static () => new PlayerUpgradePopup(AnyPlayer))),
        ("How do you like it?", Open(static () => new RateUsPopup())),
        ("Facebook", Open(static () => new ConnectToFaceBookPopup(new Dictionary<string, int> { ["Token"] = 20 }))),
        .. SpecialOffer.FindAll(withEmpty: true).Select(static offer => (offer.Asset.Title, Open(() => PackAdvert.MakeAdvert(offer)))),
    ];

    private static PlayerData AnyPlayer =>
        UserManager.Instance.SquadData.Players[Random.Shared.Next(UserManager.Instance.SquadData.Players.Count)];

    private static Action Open(Func<BasePopup> make) => () => UIManager.inst!.Show(make());
}
