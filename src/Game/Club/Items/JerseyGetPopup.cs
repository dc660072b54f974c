using Quendrix.Model.Club;

namespace Quendrix.Game.Club.Items;

/// <inheritdoc/>
public sealed class JerseyGetPopup(ClubJerseyData jersey, string shareId, string lastWord) : ItemGetPopup(jersey, shareId, lastWord);
