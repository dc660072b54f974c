using Quendrix.Engine.Layout;

namespace Quendrix.Game.Ui.Pages;

/// <summary>The cards of a page, in rows that fill it.</summary>
public sealed class PageCards : Element
{
    private const float Spacing = 28;

    private readonly RowsFlow flow;

    /// <param name="rows">How high each wants to be, and how many cards stand side by side in it.</param>
    /// <param name="highRows">The same for a window that is high enough for them.</param>
    public PageCards((float Height, int Count)[] rows, (float Height, int Count)[] highRows)
    {
        Place = Place.Inside(BaseContentCanvas.Room);
        Flow = flow = new RowsFlow { Spacing = Spacing, Rows = rows, HighRows = highRows };
    }

    /// <summary>On a page of this height the high rows have room.</summary>
    public bool HasHighRows(float pageHeight) => flow.HasHighRows(pageHeight - BaseContentCanvas.Room.Height);
}
