using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Players.Older;

internal sealed class PlayerTabsForm : IOlderForm
{
    public string Name => "Player: trainer and offers";

    /// <summary>The club's best one.</summary>
    public void Open() =>
        UIManager.inst!.Show(new PlayerTabsPopup(UserManager.Instance.SquadData.Players.MaxBy(static player => player.CA)!));
}
