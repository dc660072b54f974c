using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Training;
using Quendrix.Game.Training.Older;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Training;

namespace Quendrix.Game.Tests.Training;

public class OlderReportTests
{
    [Theory]
    [InlineData("EN", 1920, 1080)]
    [InlineData("TH", 1024, 768)]
    public void A_training_is_told_in_one_list(string language, int width, int height)
    {
        using var game = TrainingGame.Open();
        game.TrainQuickly();
        game.Press("Done");
        game.Celebrate();
        LocalizationManager.Instance.SetLanguage(language);
        game.Resize(width, height);
        var training = TrainingManager.Instance.LastTraining!;

        // Somebody has learnt nothing but a bit of a new role, and nearly has it.
        var learner = training.PlayerGains[^1];
        learner.AttributeGained.Clear();
        learner.AttributeGained.Add(new AttributeGain { TrainingType = TrainingType.Role, AttributeName = "AR", GainedPoint = 1 });
        game.ChangeSquad((player, _) => player.RoleTrainingProgress = player.ID == learner.PlayerID ? 40 : 0);

        UIManager.inst!.Show(new TrainingReportPopup(training));
        game.Pass(2);
        game.Picture($"older-training-popup-{language}");
        Assert.Equal([learner.PlayerID, .. training.PlayerGains.Except([learner]).OrderByDescending(TrainingReport.GetResultScore)
            .ThenByDescending(static result => NumberOf(result.PlayerID)).Select(static result => result.PlayerID)], Shown());
        for (var i = 0; i < 2; i++) game.Press(Localize("column_performance"));
        Assert.Equal(learner.PlayerID, Shown()[^1]);
        game.Press(Localize(training.IsGoodTraining ? "repeat_training" : "select_drills"));
        game.Pass(1);

        IPageMenu.Current!.OpenPage(Page.Training, subject: new TrainingReportContent(training));
        game.Pass(2);
        game.Picture($"older-training-page-{language}");

        Guid[] Shown() => [.. game.Stage.First<TrainedPlayers>()!.List.Items.Select(static player => player.ID)];

        static int NumberOf(Guid player) => UserManager.Instance.SquadData.GetPlayerData(player)!.ShirtNumber;
    }

    /// <summary>Levels 2.8 to 3.2: full at the new level, then from the start.</summary>
    [Theory]
    [InlineData(2.8f, 0.8f)]
    [InlineData(3f, 0f)]
    [InlineData(3.2f, 0.2f)]
    public void A_bonus_begins_anew_with_each_level(float value, float fill) => Assert.Equal(fill, DrillNodeGroup.FillOf(value), 0.001f);
}
