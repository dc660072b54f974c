using Quendrix.Engine.Drawing;

namespace Quendrix.Engine.Widgets;

/// <summary>One entry of a <see cref="DropDown"/>.</summary>
public sealed record DropDownOption(string Text, Sprite? Picture = null)
{
    /// <summary>False: it is shown, as a heading is, but can't be chosen.</summary>
    public bool CanBeChosen { get; init; } = true;

    /// <summary>A line below sets it apart from the next.</summary>
    public bool HasDivider { get; init; }
}
