using Quendrix.Model.Training;
using Quendrix.Server.Actions;
using Quendrix.Server.Squad;

namespace Quendrix.Server.Training;

/// <summary>Trainings, and what they have brought the club over time.</summary>
public sealed class TrainingActions : Feature
{
    public TrainingBonusReply GetTrainingBonus(Guid squadID)
    {
        CheckSquad(squadID);
        return new TrainingBonusReply(Work.GetOrAdd<TrainingExperience>(ClubId).GetLevels());
    }

    /// <param name="isWatchAds">A video has made this training better.</param>
    public TrainingReply GetTrainingResult(List<Guid> playerList, List<string> drillList, bool isWatchAds)
    {
        CheckNotPlaying();
        Condition.Settle(Squad, Now);
        var drills = drillList.Select(Drill.Find).OfType<Drill>().ToList();
        Refusal.If(drills.Count != drillList.Count, "There is no such drill.");
        Refusal.If(drills.Count is 0 or > TrainingRules.MostDrills, "A training has one to four drills.");
        Refusal.If(playerList.Count == 0 || playerList.Distinct().Count() != playerList.Count, "Each player trains once.");
        Refusal.If(!playerList.TrueForAll(Squad.IsInSquad), "error_squad_players");
        var players = playerList.ConvertAll(id => Squad.GetPlayerData(id)!);
        Refusal.If(players.Exists(player => player.IsPlayerInjured(Now)), "error_training_injured");
        Refusal.If(players.Exists(TrainingRules.IsTired), "error_training_tired");
        var day = TrainingDay.Open(Work, ClubId);
        Refusal.If(isWatchAds && ++day.Videos > TrainingRules.VideosPerDay, "error_no_more_videos");
        if (isWatchAds) TakeVideoOfDay();

        var factor = isWatchAds ? (int)Balance.Rewards.Videos.TrainingAdsMultiplier : 1;
        var session = new TrainingSession(drills, Balance.Squads.Quality(Club.ClubLevel), factor, Work.NewRandom());
        var results = session.Train(players);
        Balance.Squads.Rate(Squad, Club.ClubLevel);
        day.Count(Work, ClubId);
        var experience = Work.GetOrAdd<TrainingExperience>(ClubId);
        var gained = experience.Add(drills, players.Count);
        var result = new TrainingResult(Squad, session.DrillResults, results, gained);
        Work.Tell(new TrainingHeld(ClubId, players.Count));
        return new TrainingReply(result, experience.GetLevels());
    }
}
