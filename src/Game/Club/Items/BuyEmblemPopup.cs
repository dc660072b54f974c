using Quendrix.Model.Club;

namespace Quendrix.Game.Club.Items;

/// <inheritdoc/>
public sealed class BuyEmblemPopup(ClubEmblemData emblem, Action? bought = null) : BuyItemPopup(emblem, bought);
