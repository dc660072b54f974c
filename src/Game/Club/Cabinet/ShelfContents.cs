using Quendrix.Game.Core;
using Quendrix.Model.Club;

namespace Quendrix.Game.Club.Cabinet;

/// <summary>What stands on the shelf of a club, the manager's own or another.</summary>
/// <param name="ClubName">Empty where it stands beside the shelf.</param>
public sealed record ShelfContents(string ClubName, ClubEmblemData? Emblem, ClubJerseyData? Jersey)
{
    /// <summary>Null: nobody says.</summary>
    public int? ManagerLevel { get; init; }

    /// <summary>Place (1 on top, 2 right, 3 left) to achievement.</summary>
    public IReadOnlyDictionary<int, int> Stickers { get; init; } = new Dictionary<int, int>();

    public IReadOnlyList<Trophy> Trophies { get; init; } = [];

    public int OrangeCaps { get; init; }

    public int PurpleCaps { get; init; }

    /// <summary>Empty places can be filled.</summary>
    public bool IsOwn { get; private init; }

    public static ShelfContents OfOwnClub()
    {
        var (user, club) = (UserManager.Instance.UserData!, UserManager.Instance.ClubData!);
        return new ShelfContents(club.Name, ClubEmblemHelper.GetCurrentEmblem(), ClubJerseyHelper.GetCurrentJersey())
        {
            ManagerLevel = club.ManagerLevel,
            Stickers = user.ActiveAchievementSticker,
            Trophies = club.Trophies,
            OrangeCaps = club.OrangeTrophyReward,
            PurpleCaps = club.PurpleTrophyReward,
            IsOwn = true,
        };
    }
}
