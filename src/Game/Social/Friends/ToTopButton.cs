using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Social.Friends;

/// <summary>Leads back to the beginning of a long list, once that is out of sight.</summary>
internal sealed class ToTopButton<T> : Element, IEachFrame
{
    private readonly Table<T> table;
    private readonly IconButton button;

    public ToTopButton(Table<T> table)
    {
        this.table = table;
        Flow = new RowFlow();
        button = Add(new IconButton("up", () => table.List.VerticalPosition = 1, 56) { Weight = ButtonWeight.Outlined, Active = false });
    }

    public void EachFrame(float seconds) => button.Active = table.List.Offset.Y > 0;
}
