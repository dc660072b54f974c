using Quendrix.Engine.Drawing;
using Quendrix.Game.Squad.LineUp;
using Quendrix.Game.Ui.Motion;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Squad.Older;

/// <summary>A card with two sides: the field, and the lists of batters and bowlers.</summary>
internal sealed class ContentSwitch : Panel
{
    private readonly SquadLineupField field;
    private readonly SubSquadContent lists;

    public ContentSwitch(SquadLineupField field, SubSquadContent lists)
    {
        Fill = Surface.DarkFoot;
        Children = [this.field = field, this.lists = lists];
    }

    public void SwitchContent() => CardFlip.Flip(this, field, lists);

    public void Show()
    {
        field.Show();
        lists.Show();
    }
}
