using Quendrix.Model.Club;

namespace Quendrix.Game.Club.Items;

/// <inheritdoc/>
public sealed class SelectJerseyPopup(ClubJerseyData jersey, bool isWorn) : SelectItemPopup(jersey, isWorn);
