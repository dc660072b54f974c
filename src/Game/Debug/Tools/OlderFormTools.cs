using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Debug.Tools;

/// <summary>Pages and popups whose work newer ones do now.</summary>
internal sealed class OlderFormTools : DebugTool
{
    public override string Name => "Older forms";

    public override IEnumerable<(string Name, Action Run)> Actions =>
        Implementations<IOlderForm>.MakeAll().OrderBy(static form => form.Name).Select(static form => (form.Name, (Action)(() => Open(form))));

    private static void Open(IOlderForm form)
    {
        UIManager.inst!.GetPopup<DebugPopup>()?.Dismiss();
        form.Open();
    }
}
