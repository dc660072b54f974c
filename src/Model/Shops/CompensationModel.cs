using Quendrix.Model.Rewards;
using Quendrix.Model.Strings;

namespace Quendrix.Model.Shops;

/// <summary>Claims a gift. What it holds is only said: the server gives what stands in its own tables.</summary>
public sealed class CompensationModel
{
    public List<RewardModel> Rewards { get; set; } = [];
    public string CompensateName { get; set; } = "";

    /// <summary>Name and rewards, sealed with the pass phrase that game and server share.</summary>
    public string RecheckToken { get; set; } = "";

    private string CheckText => CompensateName + string.Concat(Rewards);

    public static CompensationModel Create(string name, Goods goods, string passPhrase)
    {
        var model = new CompensationModel
        {
            CompensateName = name,
            Rewards =
            [
                Reward("Token", goods.Tokens), Reward("Cash", (double)goods.Cash), Reward("HealthPack", goods.HealthPacks),
                Reward("MoralePack", goods.MoralePacks), Reward("RestPack", goods.RestPacks),
            ],
        };
        model.RecheckToken = StringCipherHelper.Encrypt(model.CheckText, passPhrase);
        return model;
    }

    /// <summary>Whether it comes from somebody who knows the pass phrase, and as he wrote it.</summary>
    public bool IsSealedWith(string passPhrase)
    {
        try
        {
            return StringCipherHelper.Decrypt(RecheckToken, passPhrase) == CheckText;
        }
        catch (Exception exception) when (exception is System.Security.Cryptography.CryptographicException or FormatException or ArgumentException)
        {
            return false;
        }
    }

    private static RewardModel Reward(string name, double amount) => new() { reward = name, amount = amount };
}
