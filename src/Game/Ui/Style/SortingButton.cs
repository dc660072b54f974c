using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Model.Players;

namespace Quendrix.Game.Ui.Style;

/// <summary>A head of a table that sorts it, the other way round with each press. It tells the table and sorts nothing itself.</summary>
public sealed class SortingButton : Button
{
    private readonly Image arrow = new() { Width = 18, Height = 18, Tint = Ink.Green, Active = false };
    private readonly Label label;

    public SortingButton(string title, SortButtonType type, Align align = Align.Center)
    {
        buttontype = type;
        Radius = 8;
        Flow = new RowFlow { Spacing = 4, Horizontal = align };
        Add(label = new Label { Text = title, Style = Lettering.Small, SmallestSize = Lettering.Smallest });
        Add(arrow);
        Clicked.Add(SwitchSortType);
    }

    public SortButtonType buttontype { get; }

    public SortType sortType { get; private set; }

    /// <summary>The first press sorts the largest first.</summary>
    public bool isDefaultAsDescending { get; init; }

    public Handlers<Action<SortingButton>> OnSorting { get; } = [];

    public void SetAscending() => Show(SortType.Ascending);

    public void SetDescending() => Show(SortType.Descending);

    public void ResetToNormal() => Show(SortType.None);

    private void SwitchSortType()
    {
        var isDescending = sortType == SortType.None ? isDefaultAsDescending : sortType == SortType.Ascending;
        Show(isDescending ? SortType.Descending : SortType.Ascending);
        OnSorting.Tell(this, handler => handler(this));
    }

    private void Show(SortType type)
    {
        sortType = type;
        arrow.Active = type != SortType.None;
        // It tells what the player sees: up, where the smallest stand first.
        var isSmallestFirst = type == SortType.Ascending != PlayerOrder.IsLargestFirst(buttontype);
        if (arrow.Active) arrow.SpriteName = isSmallestFirst ? "sort_ascending" : "sort_descending";
        label.Style = Lettering.Small with { Color = arrow.Active ? Ink.Green : Ink.Soft };
    }
}
