using Quendrix.Engine.Input;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Players;
using Quendrix.Game.Tests.Squad;
using Quendrix.Game.Training;
using Quendrix.Game.Training.Bonuses;
using Quendrix.Game.Training.Choosing;
using Quendrix.Game.Training.Main;
using Quendrix.Game.Training.Sponsors;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Model.Training;

namespace Quendrix.Game.Tests.Training;

/// <summary>A manager trains his players.</summary>
public sealed class TrainingTests
{
    private static SquadData Squad => UserManager.Instance.SquadData;

    private static UserData User => UserManager.Instance.UserData!;

    private static IEnumerable<int> Conditions => Squad.Players.Select(static player => player.ConditionInt).Distinct().Order();

    [Fact]
    public void A_training_takes_two_presses_and_tells_what_it_brought_by_itself()
    {
        using var game = TrainingGame.Open();
        game.Press("Train now");
        Assert.True(game.Shows("Costs up to 3%"));
        game.Press("Medium");
        Assert.Equal([94], Conditions);
        game.WaitFor("Press anywhere");
        game.Pass(20);
        Assert.True(game.Shows("Training report"));
        game.Hover("Average quality");
        game.WaitFor("The figure in brackets");
        game.Picture("training-report-hint");
        game.Press("Done");
        game.Celebrate();
        Assert.True(game.Shows("train 2 more times"));

        game.Press("Train now");
        game.Press("Light");
        game.WaitFor("Press anywhere");
        game.Key(Key.Escape);
        game.WaitFor("Training report");
    }

    [Fact]
    public void Whoever_is_chosen_trains_what_was_chosen()
    {
        using var game = TrainingGame.Open(static (player, index) =>
        {
            if (index == 0)
                (player.InjuryID, player.RecoveryRemain, player.injuryRecoveryDate) = (1, 9, DataManager.Instance.ServerTime.AddDays(9));
        });
        game.Press("Choose players");
        game.Press("Everybody");
        game.Press("Bowlers");
        game.Press("back");
        Assert.Empty(TrainingManager.Instance.SelectedPlayers);

        game.Press("Choose players");
        game.Press("Everybody");
        game.Press("Bowlers");
        game.Press("Done");
        Assert.Equal(Squad.Players.Skip(1).Where(static player => player.GetRole() != ROLES.BL), TrainingManager.Instance.SelectedPlayers);
        Assert.True(game.Shows("Now choose the drills"));

        game.Press("Choose drills");
        game.Drag("Defence Batting", onto: "slot 4");
        game.Drag("Run and Throw", onto: "slot 4");
        game.Drag("slot 4", onto: "slot 1");
        game.Drag("Batting Survival", onto: "slot 2");
        game.Drag("Playing with Variety", onto: "slot 3");
        game.Press("close", within: "slot 3");
        game.Press("Done");
        game.Press("Overview", within: nameof(TrainingMainContent));
        Assert.True(game.Shows("5.25%"));
        game.Press("Start training");
        Assert.Equal(["Run and Throw", "Batting Survival"], TrainingManager.Instance.LastTraining!.DrillResults.Select(static drill => drill.DrillName));
        Assert.Equal([95, 100], Conditions);
    }

    [Fact]
    public void Cards_turn_back_when_the_manager_looks_elsewhere()
    {
        using var game = TrainingGame.Open();
        game.Press("Choose drills");
        game.Press("Run and Throw");
        game.WaitFor("Level: Amateur");
        game.Press("Bowling and fielding");
        game.Press("Batting and match play");
        Assert.False(game.Shows("Level: Amateur"));
        game.Press("back");

        // Of the bonuses one at a time tells how to raise it.
        game.Press("training_bonuses");
        game.Press("Bowling");
        game.WaitFor("Train these skills");
        game.Press("Fitness");
        game.Pass(0.5f);
        Assert.Equal(3, game.Find<TrainingBonusesContent>().All<Label>(includeHidden: false).Count(static label => label.Text == "How to raise it"));
    }

    [Fact]
    public void Drills_are_carried_by_keys_too()
    {
        using var game = TrainingGame.Open();
        game.Press("Choose drills");
        game.Stage.Keyboard.FocusByKeys(game.Find<TrainingDrillCardContent>("Run and Throw"));
        game.Key(Key.Space);
        game.Key(Key.Up);
        game.Key(Key.Enter);
        game.Press("Done");
        Assert.Equal(["Run and Throw"], TrainingManager.Instance.SelectedDrills.Select(static drill => drill.Name));
    }

    [Fact]
    public void Tired_players_are_rested_before_or_left_out()
    {
        using var game = TrainingGame.Open(static (player, index) => player.Condition = index < 2 ? 12 : 80);
        game.Press("Train now");
        game.Press("Light");
        game.Picture("training-tired");
        Assert.True(game.Shows("Too tired to train"));
        game.Press("Train without them");
        game.Press("skip");
        Assert.Equal(Squad.Players.Count - 2, TrainingManager.Instance.LastTraining!.PlayerGains.Count);
        game.Press("Done");
        game.Celebrate();

        // He leaves them out again, but thinks better of it.
        TrainingManager.Instance.RemoveTiredPlayers();
        game.Press("Train now");
        game.Press("Light");
        game.Press("Rest and train");
        game.Press("skip");
        Assert.Equal((Squad.Players.Count, 16), (TrainingManager.Instance.LastTraining!.PlayerGains.Count, User.recoveryPacks));

        var reports = File.ReadLines(Path.Combine(game.Folder, "analytics.txt")).Where(static line => line.Contains("Start_Training"));
        Assert.Equal([true, false], reports.Select(static report => report.Contains("\"skipTiredPlayer\":true")));
    }

    [Fact]
    public void A_squad_that_is_about_to_play_does_not_train()
    {
        using var game = TrainingGame.Open();
        game.WaitUntil(static () => MatchDataManager.Instance.NextMatch.ID != Guid.Empty);
        game.Clock.Advance(MatchDataManager.Instance.NextMatch.Time.AddMinutes(-1) - DataManager.Instance.ServerTime);
        game.Pass(0.5f);
        game.Press("Train now");
        game.Press("Light");
        Assert.True(game.Shows("until the match is over"));
        Assert.Equal([100], Conditions);
    }

    [Fact]
    public void What_the_server_refuses_is_told_and_the_squad_is_read_again()
    {
        using var game = TrainingGame.Open();
        game.ChangeSquadUnseen(static (player, index) => player.Condition = index == 0 ? 10 : 90);
        game.Press("Train now");
        game.Press("Light");
        Assert.True(game.Shows("too tired to train. Nobody has trained."));
        game.Press("OK");
        Assert.Equal([10, 90], Conditions);
        game.Press("Train now");
        game.Press("Light");
        Assert.True(game.Shows<TiredPlayerPopup>());
    }

    [Fact]
    public void A_video_makes_one_training_a_day_twice_as_good()
    {
        using var game = TrainingGame.Open();
        game.Press(nameof(Switch));
        game.Press("Train now");
        game.Picture("training-quick-doubled");
        game.Press("close");
        game.TrainQuickly();
        Assert.True(TrainingManager.Instance.LastTraining!.IsDoubled);
        Assert.All(TrainingManager.Instance.LastTraining.PlayerGains.SelectMany(static player => player.AttributeGained),
            static gain => Assert.Equal(0, gain.GainedPoint % 2));
        game.Press("Done");
        game.Celebrate();
        Assert.False(game.Shows("twice as much"));
        game.TrainQuickly();
        Assert.False(TrainingManager.Instance.LastTraining!.IsDoubled);
    }

    /// <summary>The server has one video a day, for whatever it was watched.</summary>
    [Fact]
    public void Who_has_spent_the_days_video_elsewhere_trains_all_the_same()
    {
        using var game = TrainingGame.Open();
        game.Press(nameof(Switch));
        Assert.True(game.Shows("×2"));
        game.ChangeUser(static user => user.NextVideo = DataManager.Instance.ServerTime.AddHours(20));
        User.NextVideo = DataManager.Instance.ServerTime.AddHours(20);
        UserManager.Instance.TellChange();
        game.Pass(0.2f);
        Assert.False(game.Shows("×2"));
        game.TrainQuickly();
        Assert.False(TrainingManager.Instance.LastTraining!.IsDoubled);
    }

    [Fact]
    public void Quick_training_leaves_out_the_injured()
    {
        using var game = TrainingGame.Open(static (player, index) =>
        {
            if (index < 3)
                (player.InjuryID, player.RecoveryRemain, player.injuryRecoveryDate) = (1, 9, DataManager.Instance.ServerTime.AddDays(9));
        });
        game.TrainQuickly();
        Assert.Equal(Squad.Players.Skip(3).Select(static player => player.ID)
            .Order(), TrainingManager.Instance.LastTraining!.PlayerGains.Select(static player => player.PlayerID).Order());
    }

    [Fact]
    public void Who_is_tired_after_a_training_can_rest_at_once()
    {
        using var game = TrainingGame.Open(static (player, _) => player.Condition = 50);
        game.TrainQuickly();
        var first = TrainingManager.Instance.LastTraining!.PlayerGains.MaxBy(static player => player.AttributeGained.Count)!;
        var name = PlayerUtils.GetShortName(Squad.GetPlayerData(first.PlayerID)!);
        for (var i = 0; i < 2; i++) game.Press("plus", within: name);
        game.Picture("training-report-rest");
        Assert.True(game.Shows("64%"));
        game.Press("Rest");
        Assert.Equal((64, 18), (Squad.GetPlayerData(first.PlayerID)!.ConditionInt, User.recoveryPacks));
        game.Press(name);
        Assert.True(game.Shows<PlayerViewPopup>());
    }

    [Fact]
    public void New_stars_roles_and_specialities_shine_in_the_report()
    {
        using var game = TrainingGame.Open(static (player, index) =>
        {
            if (index == 0) (player.IsTrainingRole, player.CurrentRoleTraining, player.RoleTrainingProgress) = (true, "AR", 49);
            if (index == 1)
                (player.IsTrainingSpeciality, player.CurrentSpecialityTraining, player.SpecialityTrainingProgress) = (true, CricketSpeciality.CATCHER, 20);
            if (index < 2) return;
            foreach (var skill in player.Attributes.Keys) player.Attributes[skill] = 47.1f;
            (player.CA, player.Age) = (706.5f, 18);
        });
        game.TrainQuickly("Hard");
        game.Picture("training-report-shine");
        Assert.Equal(ROLES.AR, Squad.Players[0].GetRole());
        game.Press("Done");
        game.Pass(2);
        game.Picture("training-star");
        Assert.Equal(TrainingManager.Instance.LastTraining!.PlayerGains.Count(static player => player.StarUp), game.Celebrate());
        Assert.False(game.Shows("Another star!"));
        game.Press("Choose players");
        game.Press($"tick {Squad.Players[0].ShirtNumber}");
        Assert.True(game.Shows("19 of 20 players train"));
    }

    /// <summary>Both the tiles and the report tell percent of all that there is to learn: 50 points.</summary>
    [Fact]
    public void A_lesson_has_one_scale()
    {
        using var game = TestGame.LoggedIn();
        var gain = new AttributeGain { TrainingType = TrainingType.Speciality, AttributeName = $"{CricketSpeciality.CATCHER}", GainedPoint = 3 };
        Assert.Equal("+6% Catcher", GainText.Of(gain));
        var player = Squad.Players[0];
        (player.IsTrainingSpeciality, player.SpecialityTrainingProgress) = (true, 10);
        var progress = new Game.Training.Report.LessonProgress(player, [gain]);
        Assert.Equal(["20%", "+6%"], progress.All<Label>().Select(static label => label.Text));
    }

    [Fact]
    public void Three_trainings_earn_a_reward_that_videos_raise()
    {
        using var game = TrainingGame.Open();
        for (var i = 0; i < 3; i++)
        {
            game.TrainQuickly("Light");
            game.Press("Done");
            game.Celebrate();
        }
        game.Press("Choose");
        game.Pass(1);
        game.Picture("training-sponsors");
        Assert.True(game.Shows("Tokens buy rare things"));
        game.Press(game.Find<TrainingRewardPopup>().First<SponsorCardNode>()!);
        game.Press("Get ×2");
        game.WaitUntil(() => game.Find<TrainingRewardPopup>().First<Badge>(includeHidden: false) is { Text: "×2" });
        game.Pass(1);
        game.Picture("training-sponsors-doubled");
        // A match or a new day closes it: nobody has watched for nothing.
        UIManager.inst!.DespawnAllPopup();
        game.Pass(1);
        game.Press("Choose");
        game.Pass(1);
        var offer = game.Find<TrainingRewardPopup>().First<SponsorCardNode>()!;
        game.Press(offer);
        var before = Worth(User);
        game.Press("Claim");
        game.Pass(3);
        Assert.Equal(before + 2 * (decimal)offer.Reward.Amount, Worth(User));
        Assert.True(game.Shows("Please come back tomorrow"));
    }

    private static decimal Worth(UserData user) => user.money + user.goldCoin + user.recoveryPacks + user.moralePacks + user.healthPacks;
}
