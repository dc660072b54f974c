using Quendrix.Game.Club.Items;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Club;

namespace Quendrix.Game.Club.Editors;

/// <inheritdoc/>
public sealed class JerseyEditorPopup(Action? bought = null) : ItemEditorPopup(Collection.Jerseys, bought)
{
    protected override TabPages MakePages() => new(
        (Localize("part_cut"), () => new PartGrid(this, (int)JerseyPartType.Shape)),
        (Localize("part_pattern"), () => new PartGrid(this, (int)JerseyPartType.Pattern)),
        (Localize("part_colours"), () => new ColorRows(this, (int)JerseyPartType.PrimaryColor, (int)JerseyPartType.SecondaryColor)));
}
