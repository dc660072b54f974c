/*
 * Sets up the five tabs of the emblem editor, each with a page for one slot of the design, or two
 * in the case of the colours, and bars the last tab as long as the design has no symbol.
 */
using Quendrix.Game.Club.Items;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Club;

namespace Quendrix.Game.Club.Editors;

/// <inheritdoc/>
public sealed class EmblemEditorPopup(Action? bought = null) : ItemEditorPopup(Collection.Emblems, bought)
{
    /// <summary>
    /// Counts from 0 and must follow the order of the tabs in MakePages.
    /// </summary>
    private const int SymbolColourTab = 4;

    protected override TabPages MakePages() => new(
        (Localize("part_shape"), () => new PartGrid(this, (int)EmblemPartType.Shape)),
        (Localize("part_pattern"), () => new PartGrid(this, (int)EmblemPartType.Pattern)),
        (Localize("part_colours"), () => new ColorRows(this, (int)EmblemPartType.PrimaryColor, (int)EmblemPartType.SecondaryColor)),
        (Localize("part_symbol"), () => new PartGrid(this, (int)EmblemPartType.Symbol)),
        (Localize("part_symbol_colour"), () => new PartGrid(this, (int)EmblemPartType.SymbolColour)));

    /// <summary>No symbol, no colour of it.</summary>
    protected override void ShowDesign() =>
        Pages.Tabs.Choices[SymbolColourTab].Interactable = Design[(int)EmblemPartType.Symbol] != IdentityCatalogue.NoSymbol;
}
