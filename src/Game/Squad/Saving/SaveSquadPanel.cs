using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Squad.Saving;

/// <summary>Stands below what was edited for as long as there is something to save.</summary>
public sealed class SaveSquadPanel : Element, IShowsModel
{
    private readonly SquadSaving saving;
    private readonly Panel bar;

    public SaveSquadPanel(SquadSaving saving)
    {
        this.saving = saving;
        Flow = new ColumnFlow();
        Add(bar = new Panel
        {
            Height = 88, Fill = Surface.DarkFoot, Active = false, Flow = new RowFlow { Spacing = 16, Padding = new Insets(28, 0) },
            Children =
            [
                new Label { Text = Localize("unsaved_changes"), Style = Lettering.Body with { Color = Ink.White } }, new Gap(),
                new TextButton(Localize("cancel"), saving.Cancel) { Weight = ButtonWeight.Outlined },
                new TextButton(Localize("save"), () => saving.Save()),
            ],
        });
    }

    public void ShowModel() => bar.Active = saving.HasChanges;
}
