using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Account.Older;

internal sealed class RegisterUIForm : IOlderForm
{
    public string Name => "Registration: two steps";

    public void Open() => UIManager.inst!.Show(new RegisterUI());
}
