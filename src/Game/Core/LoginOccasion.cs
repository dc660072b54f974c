namespace Quendrix.Game.Core;

/// <summary>When something comes that waits for the player after the login.</summary>
public enum LoginOccasion
{
    /// <summary>He needs to know.</summary>
    AtOnce,

    /// <summary>It greets him on the home page, if nothing else has.</summary>
    Greeting,

    /// <summary>When he comes back to the home page.</summary>
    Return,

    /// <summary>It shows nothing by itself, and waits for nobody.</summary>
    Unseen,
}
