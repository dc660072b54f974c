using Quendrix.Engine.Routines;

namespace Quendrix.Game.Core;

/// <summary>
/// Something that waits for the player after the login. The home page finds all of them, and offers one after the other whenever the
/// player isn't busy with something else.
/// </summary>
public interface ILoginReward
{
    /// <summary>The lowest comes first.</summary>
    int Order { get; }

    /// <summary>It waits until the player is on the home page: who has gone on to another one has something in mind there.</summary>
    bool BelongsToHomePage => false;

    IEnumerator<Wait> Offer();
}
