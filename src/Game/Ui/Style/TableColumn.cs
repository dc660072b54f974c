using Quendrix.Engine.Layout;
using Quendrix.Model.Players;

namespace Quendrix.Game.Ui.Style;

/// <summary>A column of a <see cref="Table{T}"/>.</summary>
/// <param name="Width">Zero: it takes what the others leave.</param>
public sealed record TableColumn(string Title = "", float Width = 0, Align Align = Align.Center)
{
    /// <summary>The head can be pressed to sort by this.</summary>
    public SortButtonType? SortBy { get; init; }

    /// <summary>The first press sorts the largest first.</summary>
    public bool LargestFirst { get; init; }

    /// <summary>The column's room in a row, with something in it.</summary>
    internal Element Cell(Element content, float height)
    {
        var cell = new Row(align: Align) { Height = height, Children = [content] };
        if (Width > 0) cell.Width = Width;
        else (cell.Width, cell.Grow) = (0, 1);
        return cell;
    }
}
