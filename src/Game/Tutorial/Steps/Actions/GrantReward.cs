using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Rewards;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>Pays the practice club, and hands it over as all rewards are.</summary>
internal sealed class GrantReward : TutorialAction
{
    public int Cash { get; init; }

    protected override void OnEnter()
    {
        var reward = new Goods { Cash = Cash };
        UserManager.Instance.UserData!.money += Cash;
        UIManager.inst!.Show(new RewardItemPopup(reward, Localize("tutorial_prize")) { Closed = Finish });
    }
}
