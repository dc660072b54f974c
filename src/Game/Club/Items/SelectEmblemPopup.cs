using Quendrix.Model.Club;

namespace Quendrix.Game.Club.Items;

/// <inheritdoc/>
public sealed class SelectEmblemPopup(ClubEmblemData emblem, bool isWorn) : SelectItemPopup(emblem, isWorn);
