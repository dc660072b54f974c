using Quendrix.Game.Core;
using Quendrix.Model.Club;

namespace Quendrix.Game.Club;

/// <summary>Shows another club beside the manager's own. Whoever does that is found by itself.</summary>
public interface IClubComparison
{
    private static readonly Lazy<IClubComparison?> Found = new(static () => Implementations<IClubComparison>.MakeAll().SingleOrDefault());

    void Open(Guid club);

    /// <summary>False for the manager's own club, and for one that only came to play a cup.</summary>
    static bool CanCompare(Guid club) => !GuestClub.Is(club) && club != UserManager.Instance.ClubData?.ID;

    static void Compare(Guid club)
    {
        if (CanCompare(club)) Found.Value?.Open(club);
    }
}
