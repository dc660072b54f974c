using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Rewards;
using Quendrix.Model.Account;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>The prize for the match, handed over as all rewards are.</summary>
internal sealed class GrantReward : TutorialAction
{
    protected override void OnEnter() =>
        UIManager.inst!.Show(new RewardItemPopup(PracticeClub.Win(PracticePrizes.Match), Localize("tutorial_prize")) { Closed = Finish });
}
