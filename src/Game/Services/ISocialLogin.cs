using Quendrix.Engine.Drawing;
using Quendrix.Model.Social;

namespace Quendrix.Game.Services;

/// <summary>The player's account at a social network. Answers come on a later frame.</summary>
public interface ISocialLogin
{
    /// <summary>Null while nobody is signed in.</summary>
    SocialPerson? Person { get; }

    /// <param name="answered">Runs also when the player or the network refused.</param>
    void SignIn(Action answered);

    void SignOut();

    /// <param name="found">Gets null when the network refuses, as it does until the player has allowed it.</param>
    void FindFriends(Action<IReadOnlyList<SocialFriend>?> found);

    /// <param name="found">Gets null when that person shows no picture.</param>
    void FindPicture(string personId, Action<Sprite?> found);

    /// <summary>Offers the player to show his friends something of the game.</summary>
    /// <param name="shared">Runs when he did.</param>
    void Share(string shareId, Action shared);
}
