using Quendrix.Model.Account;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Net;

/// <summary>The squads, their players and what is done for them.</summary>
partial class NetworkController
{
    public ServerCall UpdateSquadData(IEnumerable<UnitLineUp> formation, IReadOnlyDictionary<string, List<Guid>> subSquad,
        IReadOnlyDictionary<Guid, string> tactics) =>
        Ask("UpdateSquadData", ("Formation", formation), ("SubSquad", subSquad), ("Tactics", tactics));

    public ServerCall GetSquadData(Guid squadID) => Ask("GetSquadData", ("SquadID", squadID));

    public ServerCall TrainPlayers(IEnumerable<Guid> players, IEnumerable<string> drills, bool isWatchAds) =>
        Ask("GetTrainingResult", ("ClubID", OwnClub.ID), ("PlayerList", players), ("DrillList", drills),
            ("IsWatchAds", isWatchAds));

    public ServerCall UseRestPacks(IEnumerable<Guid> players, IEnumerable<int> restPacks) =>
        Ask("UseRestPack", ("SquadID", LeagueSquadID), ("PlayerList", players), ("RestPackList", restPacks));

    public ServerCall UseHealthPacks(IEnumerable<Guid> players, IEnumerable<int> days) =>
        Ask("UseHealthPack", ("SquadID", LeagueSquadID), ("PlayerList", players), ("DayList", days));

    public ServerCall UseMoralePacks(IEnumerable<Guid> players, IEnumerable<int> moralePacks) =>
        Ask("UseMoralePack", ("SquadID", LeagueSquadID), ("PlayerList", players), ("MoralePackList", moralePacks));

    public ServerCall ResetPlayersCondition(Guid squadID) => Ask("ResetCondition", ("SquadID", squadID));

    public ServerCall SpeedUpRestCycle() => Ask("SpeedUpRestCycle", ("SquadID", LeagueSquadID));

    public ServerCall GetTrainingBonus(Guid squadID) => Ask("GetTrainingBonus", ("SquadID", squadID));

    public ServerCall TrainSpeciality(Guid squadID, Guid playerID, Guid speciality, bool pause) =>
        Ask("TrainSpeciality", ("SquadID", squadID), ("PlayerID", playerID), ("Speciality", speciality), ("Pause", pause));

    public ServerCall TrainRole(Guid squadID, Guid playerID, string role, bool pause) =>
        Ask("TrainRole", ("SquadID", squadID), ("PlayerID", playerID), ("Role", role), ("Pause", pause));

    public ServerCall GetTrainingRewards() => Ask("GetTrainingReward");

    public ServerCall ClaimTrainingReward(string reward, double amount) =>
        Ask("ClaimTrainingReward", ("Reward", new { Reward = reward, Amount = amount }));

    public ServerCall WatchTrainingRewardAds(int boostStep) => Ask("WatchTrainingRewardAds", ("Step", boostStep));

    public ServerCall WatchPreparationConditionAds() => Ask("WatchPreparationConditionAds", ("SquadID", LeagueSquadID));

    public ServerCall WatchPreparationMoraleAds() => Ask("WatchPreparationMoraleAds", ("SquadID", LeagueSquadID));

    public ServerCall RestorePlayerConditionToOriginal() => Ask("RestorePlayerConditionToOriginal", ("SquadID", LeagueSquadID));

    public ServerCall ExtendContract(Guid playerID) =>
        Ask("ExtendPlayerContract", ("SquadID", LeagueSquadID), ("PlayerID", playerID), ("LeagueLevel", OwnClub.ClubLevel));

    public ServerCall SellPlayer(Guid playerID) =>
        Ask("SellPlayer", ("SquadID", LeagueSquadID), ("PlayerID", playerID), ("LeagueLevel", OwnClub.ClubLevel));

    public ServerCall ChangePlayerDetail(Guid playerID, string firstName, string lastName, string nationality, int shirtNumber) =>
        Ask("ChangePlayerDetail", ("SquadID", LeagueSquadID), ("PlayerID", playerID), ("FirstName", firstName),
            ("LastName", lastName), ("Nationality", nationality), ("ShirtNumber", shirtNumber));
}
