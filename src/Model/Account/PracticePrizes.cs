using Quendrix.Model.Rewards;

namespace Quendrix.Model.Account;

/// <summary>What a player can win while he practises in another club. It comes with him into his own.</summary>
public static class PracticePrizes
{
    public const string Match = "Match";

    /// <summary>The match brings one, and the sponsors let him choose one of the others.</summary>
    private static readonly Dictionary<string, Goods> All = new()
    {
        [Match] = new Goods { Cash = 250 },
        ["Cash"] = new Goods { Cash = 150 },
        ["RestPack"] = new Goods { RestPacks = 4 },
        ["Token"] = new Goods { Tokens = 3 },
    };

    public static Goods Of(string name) => All[name];

    /// <summary>Of the match and one sponsor at most, whatever somebody says that he has won.</summary>
    public static Goods Sum(IReadOnlyCollection<string> names) =>
        (names.Contains(Match) ? All[Match] : default) + All.GetValueOrDefault(names.FirstOrDefault(static name => name != Match) ?? "");
}
