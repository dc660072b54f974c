using Quendrix.Game.Core.Localization;
using Quendrix.Game.Training;
using Quendrix.Game.Training.Older;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;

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

        UIManager.inst!.Show(new TrainingReportPopup(training));
        game.Pass(2);
        game.Picture($"older-training-popup-{language}");
        var best = training.PlayerGains.MaxBy(TrainingReport.GetResultScore)!;
        Assert.Equal(TrainingReport.GetResultScore(best), ScoreOfFirst());
        game.Press(Localize("column_performance"));
        Assert.Equal(training.PlayerGains.Min(TrainingReport.GetResultScore), ScoreOfFirst(last: true));
        game.Press(Localize(training.IsGoodTraining ? "repeat_training" : "select_drills"));
        game.Pass(1);

        IPageMenu.Current!.OpenPage(Page.Training, subject: new TrainingReportContent(training));
        game.Pass(2);
        game.Picture($"older-training-page-{language}");

        int ScoreOfFirst(bool last = false)
        {
            var players = game.Stage.First<TrainedPlayers>()!.List.Items;
            return TrainingReport.GetResultScore(training.PlayerGains.First(result => result.PlayerID == (last ? players[^1] : players[0]).ID));
        }
    }

    /// <summary>Levels 2.8 to 3.2: full at the new level, then from the start.</summary>
    [Theory]
    [InlineData(2.8f, 0.8f)]
    [InlineData(3f, 0f)]
    [InlineData(3.2f, 0.2f)]
    public void A_bonus_begins_anew_with_each_level(float value, float fill) => Assert.Equal(fill, DrillNodeGroup.FillOf(value), 0.001f);
}
