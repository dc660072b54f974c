using Quendrix.Game.Core;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Chat.Box;

/// <summary>
/// Asks the alliance for packs and gives some, out of its talk. Whoever can is found by itself. What changes is shown after each reply of
/// the server.
/// </summary>
public interface IPackRequests
{
    private static readonly Lazy<IPackRequests?> Found = new(static () => Implementations<IPackRequests>.MakeAll().SingleOrDefault());

    /// <summary>Null while there is nobody: requests can be read then, but not answered.</summary>
    static IPackRequests? Current => Found.Value;

    /// <summary>How many packs a member has got so far, and how many he has asked for; null when his request is over.</summary>
    (int Have, int Total)? Find(Guid club);

    /// <summary>The manager has packs of this kind to give, and may give some today.</summary>
    bool CanGive(Guid club);

    void Give(Guid club);

    void Ask(InAppItemType packs);
}
