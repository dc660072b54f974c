using Quendrix.Model.Club;

namespace Quendrix.Game.Club.Items;

/// <inheritdoc/>
public sealed class BuyJerseyPopup(ClubJerseyData jersey, Action? bought = null) : BuyItemPopup(jersey, bought);
