using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Training.Main;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Training;

/// <summary>Players learn by trainings: quick ones, or those that the manager puts together.</summary>
[Page(Page.Training)]
public sealed class TrainingPage : BaseContentCanvas
{
    private readonly TrainingTransitionAnim parts = new(new TrainingMainContent());

    public TrainingPage()
    {
        HighestHeight = float.PositiveInfinity;
        Add(parts);
    }

    /// <summary>The next training is to be twice as good, by a video.</summary>
    public bool IsDoubled
    {
        get => field && TrainingBoost.IsAvailable;
        set
        {
            field = value;
            if (IsShown) UserManager.Instance.TellChange();
        }
    }

    /// <summary>He chooses who trains and what, looks after his players, or is told what a training has brought.</summary>
    public override bool HoldsWork =>
        parts.HasLeftMain || !Manager.IsQuickTrain && Manager.SelectedPlayers.Count + Manager.SelectedDrills.Count > 0;

    private static TrainingManager Manager => TrainingManager.Instance;

    /// <summary>Another part of it than the main one.</summary>
    public override void ShowSubject(object subject)
    {
        if (subject is TrainingSubPage part) Show(part, Transition.MOVE_FROM_BOTTOM);
    }

    internal void Show(TrainingSubPage part, Transition transition) => parts.StartTransition(part, transition);

    internal void GotoMainPage(Transition transition) => parts.StartTransition(null, transition);

    /// <summary>Two presses: this is the second one.</summary>
    internal void DoQuickTrain(QuickTrainProgram program)
    {
        Manager.SelectForQuickTraining(program);
        AnalyticManager.Instance.Report(AnalyticEventID.Quick_Train, ("intensity", program.Name));
        StartTrain();
    }

    /// <summary>A player who is too tired comes first; then the video, once nothing else speaks against the training.</summary>
    internal void StartTrain()
    {
        if (Manager.IsBusy || !Manager.CanTrain) return;
        if (Manager.TooTiredToTrain) UIManager.inst!.Show(new TiredPlayerPopup(this));
        else Manager.WhenSquadIsFree(() =>
        {
            if (IsDoubled) TrainingBoost.Watch(() => Train(isDoubled: true));
            else Train(isDoubled: false);
        });
    }

    protected override void OnShown()
    {
        parts.ResetAllPages();
        base.OnShown();
        Manager.GetTrainingBonus();
        // A new day may have begun since the squad was read.
        NetworkController.Instance.GetSquadData(UserManager.Instance.SquadData.ID).Quietly();
    }

    protected override void OnHidden()
    {
        if (UserManager.HasInstance) Manager.ClearSelection();
        IsDoubled = false;
        base.OnHidden();
    }

    private void Train(bool isDoubled) => Manager.Train(isDoubled, training =>
    {
        if (isDoubled) TrainingBoost.Use();
        IsDoubled = false;
        if (IsShown) Show(new Session.TrainingStartTrainingContent(training), Transition.MOVE_FROM_RIGHT);
    });
}
