using Range = Quendrix.Model.Configuration.Range;

namespace Quendrix.Model.Players;

public sealed class PromoterConfig
{
    /// <summary>Slot, from 0, to a range whose lower end is the club fame that opens it.</summary>
    public Dictionary<int, Range> SlotAvailable { get; set; } = [];

    /// <summary>Title of a player to what promoting him costs.</summary>
    public Dictionary<string, PromotionCost> Price { get; set; } = [];

    public struct PromotionCost
    {
        public int Token;

        /// <summary>Cash for each point of the player's fame.</summary>
        public int MultiplyCashBy;
    }
}
