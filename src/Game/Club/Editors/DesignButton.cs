using Quendrix.Engine.Layout;
using Quendrix.Game.Club.Items;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Club.Editors;

/// <summary>Leads to the editor for an own emblem or jersey. Two of them stand side by side, so that there is little room at their edges.</summary>
internal sealed class DesignButton : TextButton
{
    public DesignButton(Collection collection) : base(Localize($"{collection.Key}_design"), () => ItemEditorPopup.Open(collection))
    {
        Weight = ButtonWeight.Outlined;
        Flow = new RowFlow { Horizontal = Align.Center, Padding = new Insets(8, 0) };
    }
}
