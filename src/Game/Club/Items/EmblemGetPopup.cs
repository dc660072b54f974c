using Quendrix.Model.Club;

namespace Quendrix.Game.Club.Items;

/// <inheritdoc/>
public sealed class EmblemGetPopup(ClubEmblemData emblem, string shareId, string lastWord) : ItemGetPopup(emblem, shareId, lastWord);
