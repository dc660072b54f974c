using Quendrix.Model.Cup;
using Quendrix.Model.Squad;
using Quendrix.Model.Training;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Net;

/// <summary>The squads, their players and what is done for them.</summary>
partial class NetworkController
{
    public ServerCall<ServerReply> UpdateSquadData(IEnumerable<UnitLineUp> formation, IReadOnlyDictionary<string, List<Guid>> subSquad,
        IReadOnlyDictionary<Guid, string> tactics) =>
        Ask("UpdateSquadData", ("Formation", formation), ("SubSquad", subSquad), ("Tactics", tactics));

    public ServerCall<ServerReply> GetSquadData(Guid squadID) => Ask("GetSquadData", ("SquadID", squadID));

    public ServerCall<TrainingReply> TrainPlayers(IEnumerable<Guid> players, IEnumerable<string> drills, bool isWatchAds) =>
        Ask<TrainingReply>("GetTrainingResult", ("ClubID", OwnClub.ID), ("PlayerList", players), ("DrillList", drills),
            ("IsWatchAds", isWatchAds));

    public ServerCall<ServerReply> UseRestPacks(IEnumerable<Guid> players, IEnumerable<int> restPacks) =>
        Ask("UseRestPack", ("SquadID", LeagueSquadID), ("PlayerList", players), ("RestPackList", restPacks));

    public ServerCall<ServerReply> UseHealthPacks(IEnumerable<Guid> players, IEnumerable<int> days) =>
        Ask("UseHealthPack", ("SquadID", LeagueSquadID), ("PlayerList", players), ("DayList", days));

    public ServerCall<ServerReply> UseMoralePacks(IEnumerable<Guid> players, IEnumerable<int> moralePacks) =>
        Ask("UseMoralePack", ("SquadID", LeagueSquadID), ("PlayerList", players), ("MoralePackList", moralePacks));

    public ServerCall<ServerReply> ResetPlayersCondition(Guid squadID) => Ask("ResetCondition", ("SquadID", squadID));

    public ServerCall<ServerReply> SpeedUpRestCycle() => Ask("SpeedUpRestCycle", ("SquadID", LeagueSquadID));

    public ServerCall<TrainingBonusReply> GetTrainingBonus(Guid squadID) =>
        Ask<TrainingBonusReply>("GetTrainingBonus", ("SquadID", squadID));

    public ServerCall<ServerReply> TrainSpeciality(Guid playerID, Guid speciality, bool pause) =>
        Ask("TrainSpeciality", ("SquadID", LeagueSquadID), ("PlayerID", playerID), ("Speciality", speciality), ("Pause", pause));

    public ServerCall<ServerReply> TrainRole(Guid playerID, string role, bool pause) =>
        Ask("TrainRole", ("SquadID", LeagueSquadID), ("PlayerID", playerID), ("Role", role), ("Pause", pause));

    public ServerCall<TrainingRewardsReply> GetTrainingRewards() => Ask<TrainingRewardsReply>("GetTrainingReward");

    public ServerCall<ClaimedRewardReply> ClaimTrainingReward(TrainingReward reward) =>
        Ask<ClaimedRewardReply>("ClaimTrainingReward", ("Reward", reward));

    public ServerCall<ServerReply> WatchTrainingRewardAds(int boostStep) => Ask("WatchTrainingRewardAds", ("Step", boostStep));

    public ServerCall<ServerReply> WatchPreparationConditionAds() => Ask("WatchPreparationConditionAds", ("SquadID", LeagueSquadID));

    public ServerCall<ServerReply> WatchPreparationMoraleAds() => Ask("WatchPreparationMoraleAds", ("SquadID", LeagueSquadID));

    public ServerCall<RestoredConditionReply> RestorePlayerConditionToOriginal() =>
        Ask<RestoredConditionReply>("RestorePlayerConditionToOriginal", ("SquadID", LeagueSquadID));

    public ServerCall<ServerReply> ExtendContract(Guid playerID) =>
        Ask("ExtendPlayerContract", ("SquadID", LeagueSquadID), ("PlayerID", playerID), ("LeagueLevel", OwnClub.ClubLevel));

    public ServerCall<ServerReply> SellPlayer(Guid playerID) =>
        Ask("SellPlayer", ("SquadID", LeagueSquadID), ("PlayerID", playerID), ("LeagueLevel", OwnClub.ClubLevel));

    public ServerCall<ServerReply> ChangePlayerDetail(Guid playerID, string firstName, string lastName, string nationality, int shirtNumber) =>
        Ask("ChangePlayerDetail", ("SquadID", LeagueSquadID), ("PlayerID", playerID), ("FirstName", firstName),
            ("LastName", lastName), ("Nationality", nationality), ("ShirtNumber", shirtNumber));
}
