/*
 * Lays out cards in one row or, in the high layout, in two; each Show replaces the cards before.
 */
using Quendrix.Engine.Layout;

namespace Quendrix.Game.Alliance;

/// <summary>Cards side by side. Where there is room, in two rows.</summary>
internal sealed class OfferCards : Element
{
    public OfferCards() => Grow = 1;

    public required float CardHeight { get; init; }

    public float Spacing { get; init; } = 20;

    public Insets Padding { get; init; }

    public void Show(params Element[] cards)
    {
        // Rounded down, so the upper row takes the odd card: five become 3 and 2. One card leaves
        // 0 below and no high layout.
        var below = cards.Length / 2;
        Flow = new RowsFlow
        {
            Spacing = Spacing, Padding = Padding, Rows = [(CardHeight, cards.Length)],
            HighRows = below == 0 ? [] : [(CardHeight, cards.Length - below), (CardHeight, below)],
        };
        DestroyChildren();
        foreach (var card in cards) Add(card);
    }
}
