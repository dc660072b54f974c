using Quendrix.Game.Account;
using Quendrix.Game.Ui;
using Quendrix.Model.Account;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>A chapter is done, and the player sees what he has won.</summary>
internal sealed class ShowFinishedMilestone : TutorialAction
{
    public string Title { get; init; } = "";

    public string Text { get; init; } = "";

    public string Answer { get; init; } = "";

    /// <summary>What he wins now; null: nothing new.</summary>
    public string? Prize { get; init; }

    protected override void OnEnter()
    {
        var won = Prize is null ? default : PracticeClub.Win(Prize);
        var kept = PracticePrizes.Sum(WonPrizes.Names);
        UIManager.inst!.Show(new FinishedTutorialPopup(Localize(Title), Localize(Text), Localize(Answer), kept, won) { Closed = Finish });
    }
}
