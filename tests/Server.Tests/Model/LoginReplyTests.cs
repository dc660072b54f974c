using Newtonsoft.Json;
using Quendrix.Model.Wire;

namespace Quendrix.Server.Tests.Model;

public class LoginReplyTests
{
    private const string Keys = """
        Code RecoveryWord GameConfig ServerTime UserData ClubData CricketSquadData SpecialTransferPlayers AllianceNotificationInfo
        ManagerLevelProgressResult PositionData TacticData SpecialityData BaseCA QualityStarPercentIncreasePerLevel
        QualityStarPercentRange LiveMatchConfig InAppItemData TrainingConfig TVRightsConfig SponsorshipDetails
        AchievementDetails GroundConfig BaseMoneyMatchReward BaseMoneyPerLeagueLevel WinBonusModifier ClubFameConfig
        PromoterConfig FacilityReward DailyReward SquadConfig TournamentRewardConfig SpecialTransferPlayersConfig FriendConfig
        AllianceConfig AllianceLevelConfig AllianceShopConfig AllianceAssignmentConfig AllianceSponsrtConfig
        AllianceRewardConfig VideoAdsConfig SpecialPacks
        """;

    [Fact]
    public void Nothing_is_lost_on_the_way()
    {
        var reply = new Filler().Make<LoginReply>();
        var message = new NetworkCommunicationModel("Authenticate");
        message.AddValues(reply);

        var received = NetworkSerialization.Deserialize(NetworkSerialization.Serialize(message)).Values;

        Assert.Equal(Keys.ReplaceLineEndings(" ").Split(' '), received.Properties().Select(value => value.Name));
        Assert.Equal(JsonConvert.SerializeObject(reply), JsonConvert.SerializeObject(received.ToObject<LoginReply>()));
    }
}
