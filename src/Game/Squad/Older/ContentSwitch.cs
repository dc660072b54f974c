using Quendrix.Engine.Drawing;
using Quendrix.Game.Squad.LineUp;
using Quendrix.Game.Ui.Motion;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Squad.Older;

/// <summary>A card with two sides: the field, and the lists of batters and bowlers.</summary>
internal sealed class ContentSwitch : Panel
{
    private readonly SquadLineupField field;
    private readonly SubSquadContent lists;

    public ContentSwitch(SquadLineupField field, SubSquadContent lists)
    {
        Fill = Surface.DarkFoot;
        (this.field, this.lists) = (Add(field), Add(lists));
    }

    /// <summary>He has a place in the list that is seen.</summary>
    public bool Holds(PlayerData player) => Active && lists.Active && lists.Holds(player);

    public void SwitchContent() => CardFlip.Flip(this, field, lists);

    public void Show()
    {
        field.Show();
        lists.Show();
    }
}
