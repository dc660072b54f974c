using Quendrix.Engine.Routines;

namespace Quendrix.Game.Core;

/// <summary>
/// Something that waits for the player after the login. The home page finds all of them, and offers one after the other when the player
/// isn't busy with something else.
/// </summary>
public interface ILoginReward
{
    /// <summary>The lowest comes first.</summary>
    int Order { get; }

    LoginOccasion Occasion => LoginOccasion.AtOnce;

    IEnumerator<Wait> Offer();
}
