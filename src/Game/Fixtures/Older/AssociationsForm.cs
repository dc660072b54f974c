using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Fixtures.Older;

internal sealed class AssociationsForm : IOlderForm
{
    public string Name => "Associations";

    public void Open() => IPageMenu.Current!.OpenPage(Page.Associations);
}
