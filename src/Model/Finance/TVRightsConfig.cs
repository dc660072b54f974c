namespace Quendrix.Model.Finance;

/// <summary>The TV-rights options, each with its values by name: "UnlockLv", "DefaultToken" and others.</summary>
public struct TVRightsConfig
{
    /// <summary>Tokens that end a contract.</summary>
    public int TokenForUnregister;
    public Dictionary<string, int>? Stability;
    public Dictionary<string, int>? Dedication;
    public Dictionary<string, int>? Gamble;
    public Dictionary<string, int>? Quick;

    public readonly IReadOnlyDictionary<string, int> GetOption(TVRightOption option) => option switch
    {
        TVRightOption.Stability => Stability,
        TVRightOption.Dedication => Dedication,
        TVRightOption.Gamble => Gamble,
        TVRightOption.Quick => Quick,
        _ => null,
    } ?? [];
}
