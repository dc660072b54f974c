using Quendrix.Model.Rewards;

namespace Quendrix.Server.Balance;

/// <summary>Packs for watched videos.</summary>
public static class Videos
{
    public const int PacksPerDay = 20;

    /// <summary>By where the video is offered.</summary>
    public static readonly Dictionary<string, DailyReward> Packs = new()
    {
        ["IAPPopup_Cash"] = new() { Reward = "Cash", Amount = 50 },
        ["IAPPopup_HealthPack"] = new() { Reward = "HealthPack", Amount = 1 },
        ["IAPPopup_MoralePack"] = new() { Reward = "MoralePack", Amount = 1 },
        ["IAPPopup_RestPack"] = new() { Reward = "RestPack", Amount = 3 },
    };
}
