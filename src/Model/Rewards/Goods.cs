namespace Quendrix.Model.Rewards;

/// <summary>What somebody gets, pays or gives.</summary>
public readonly record struct Goods
{
    /// <summary>In thousands.</summary>
    public decimal Cash { get; init; }
    public int Tokens { get; init; }
    public int HealthPacks { get; init; }
    public int MoralePacks { get; init; }
    public int RestPacks { get; init; }
    public int ConstructionPlans { get; init; }

    /// <summary>Experience of the manager.</summary>
    public int Xp { get; init; }

    /// <summary>Money for his alliance, in thousands.</summary>
    public int Fund { get; init; }

    /// <summary>Rewards go by many names in the game's tables and messages.</summary>
    /// <exception cref="ArgumentException">There is no such reward.</exception>
    public static Goods Of(string reward, double amount) =>
        Find(reward, amount) ?? throw new ArgumentException($"There is no reward \"{reward}\".", nameof(reward));

    /// <summary>As <see cref="Of"/>; null for a reward that only newer games know.</summary>
    public static Goods? Find(string reward, double amount) => reward switch
    {
        "Cash" => new Goods { Cash = (decimal)amount },
        "Token" or "Tokens" => new Goods { Tokens = (int)amount },
        "HealthPack" or "HealthPacks" => new Goods { HealthPacks = (int)amount },
        "MoralePack" or "MoralePacks" => new Goods { MoralePacks = (int)amount },
        "RestPack" or "RestPacks" or "RecoveryPacks" => new Goods { RestPacks = (int)amount },
        "Xp" => new Goods { Xp = (int)amount },
        "Fund" => new Goods { Fund = (int)amount },
        _ => null,
    };

    public static Goods operator +(Goods one, Goods other) => new()
    {
        Cash = one.Cash + other.Cash,
        Tokens = one.Tokens + other.Tokens,
        HealthPacks = one.HealthPacks + other.HealthPacks,
        MoralePacks = one.MoralePacks + other.MoralePacks,
        RestPacks = one.RestPacks + other.RestPacks,
        ConstructionPlans = one.ConstructionPlans + other.ConstructionPlans,
        Xp = one.Xp + other.Xp,
        Fund = one.Fund + other.Fund,
    };

    public static Goods operator *(Goods goods, int times) => new()
    {
        Cash = goods.Cash * times,
        Tokens = goods.Tokens * times,
        HealthPacks = goods.HealthPacks * times,
        MoralePacks = goods.MoralePacks * times,
        RestPacks = goods.RestPacks * times,
        ConstructionPlans = goods.ConstructionPlans * times,
        Xp = goods.Xp * times,
        Fund = goods.Fund * times,
    };

    public static Goods operator -(Goods goods) => goods * -1;

    /// <summary>By names, without what there is none of.</summary>
    public Dictionary<string, double> ToRewards() => new (string Name, double Amount)[]
    {
        ("Token", Tokens), ("HealthPacks", HealthPacks), ("RecoveryPacks", RestPacks), ("MoralePacks", MoralePacks), ("Cash", (double)Cash), ("Xp", Xp),
    }.Where(static reward => reward.Amount > 0).ToDictionary(static reward => reward.Name, static reward => reward.Amount);

    /// <param name="rewards">Amounts by the names of <see cref="Of"/>.</param>
    public static Goods Sum<T>(IEnumerable<KeyValuePair<string, T>> rewards) where T : IConvertible =>
        rewards.Aggregate(default(Goods), static (sum, reward) => sum + Of(reward.Key, reward.Value.ToDouble(null)));
}
