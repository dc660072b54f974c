using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Shops;

/// <summary>How much cheaper an offer is, where it is.</summary>
internal sealed class PercentOffBadge : Badge
{
    public PercentOffBadge(SpecialOffer offer, float size = 48) : base(size)
    {
        (Fill, Text, Active) = (ButtonWeight.Gold.Look.Fill, $"-{offer.PercentOff}%", offer.PercentOff > 0);
        TextColor = ButtonWeight.Gold.TextColor;
    }
}
