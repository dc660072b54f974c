using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Net;
using Quendrix.Game.Tests.Training;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Tests.Ui;

public class OlderFormTests
{
    [Theory]
    [InlineData("EN", 1920, 1080)]
    [InlineData("TH", 1024, 768)]
    public void Each_form_opens_with_what_the_manager_has(string language, int width, int height)
    {
        using var game = TrainingGame.Open();
        game.TrainQuickly();
        game.Press("Done");
        game.Celebrate();
        game.WaitUntil(static () => MatchDataManager.Instance.NextMatch.ID != Guid.Empty);
        game.Clock.Advance(TimeSpan.FromMinutes(45));
        game.WaitUntil(static () => MatchDataManager.Instance.LastMatchPlayed.ID != Guid.Empty);
        IPageMenu.Current!.OpenPage(Page.Home);
        LocalizationManager.Instance.SetLanguage(language);
        game.Resize(width, height);

        foreach (var form in Implementations<IOlderForm>.MakeAll())
        {
            var before = game.Snapshot().Bytes;
            form.Open();
            game.WaitUntil(static () => !NetworkController.Instance.IsAsking);
            game.Pass(3);
            game.Picture($"older-{form.Name.Replace(":", "").Replace(' ', '-').ToLowerInvariant()}-{language}");
            Assert.False(before.AsSpan().SequenceEqual(game.Snapshot().Bytes), $"{form.Name} shows nothing.");
            var cut = game.CutTexts.ToList();
            Assert.True(cut.Count == 0, $"{form.Name} cuts {string.Join(", ", cut)}.");
            foreach (var popup in UIManager.inst!.Popups.Where(static popup => popup.IsOpen).ToList()) popup.Deactivate();
            game.Pass(1);
        }
    }
}
