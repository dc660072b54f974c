using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Squad.Saving;

/// <summary>
/// Stands below what is edited, and wakes when there is something to save. Its room is always taken: what the manager is about to press
/// mustn't move at his first change.
/// </summary>
public sealed class SaveSquadPanel : Panel, IShowsModel, IEachFrame
{
    private readonly SquadSaving saving;
    private readonly bool isOnGround;
    private readonly Label state = new() { Width = 0, Grow = 1, Wraps = true, MaxLines = 2, SmallestSize = Lettering.Smallest };
    private readonly Row buttons;
    private bool isLocked;

    /// <param name="isOnGround">It has no card around it, and is nothing but a few pale words while it rests.</param>
    public SaveSquadPanel(SquadSaving saving, bool isOnGround = false)
    {
        this.saving = saving;
        this.isOnGround = isOnGround;
        Height = 88;
        Flow = new RowFlow { Spacing = 16, Padding = new Insets(28, 0) };
        buttons = new Row(16)
        {
            Children =
            [
                new TextButton(Localize("cancel"), saving.Cancel) { Weight = ButtonWeight.Outlined },
                new TextButton(Localize("save"), () => saving.Save()),
            ],
        };
        Children = [state, buttons];
    }

    /// <summary>The time for it can come or end while he looks.</summary>
    public void EachFrame(float seconds)
    {
        if (isLocked != saving.IsLocked) ShowModel();
    }

    public void ShowModel()
    {
        var hasChanges = buttons.Active = saving.HasChanges;
        Fill = hasChanges ? Surface.DarkFoot : isOnGround ? PanelLook.None.Fill : Surface.Foot;
        isLocked = saving.IsLocked;
        state.Text = Localize((hasChanges, isLocked) switch
        {
            (true, true) => "unsaved_locked",
            (true, false) => "unsaved_changes",
            (false, true) => "squad_locked",
            _ => "all_saved",
        });
        state.Style = hasChanges ? Lettering.Body with { Color = Ink.White } : Lettering.Note with { Color = isOnGround ? Ink.Mint : Ink.Soft };
    }
}
