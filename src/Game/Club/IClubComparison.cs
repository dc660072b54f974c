using Quendrix.Game.Core;

namespace Quendrix.Game.Club;

/// <summary>Shows another club beside the manager's own. Whoever does that is found by itself.</summary>
public interface IClubComparison
{
    private static readonly Lazy<IClubComparison?> Found = new(static () => Implementations<IClubComparison>.MakeAll().SingleOrDefault());

    void Open(Guid club);

    /// <summary>Does nothing for the manager's own club.</summary>
    static void Compare(Guid club)
    {
        if (club != Guid.Empty && club != UserManager.Instance.ClubData?.ID) Found.Value?.Open(club);
    }
}
