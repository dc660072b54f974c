using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Account.Older;

internal sealed class RegisterPanelForm : IOlderForm
{
    public string Name => "Registration: three steps";

    public void Open() => UIManager.inst!.Show(new RegisterPanel());
}
