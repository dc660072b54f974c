using Quendrix.Model.Accounts;
using Quendrix.Model.Squads;

namespace Quendrix.Game.Core;

/// <summary>The signed-in manager and his club, as the server last told them.</summary>
public sealed class UserManager : Singleton<UserManager>
{
    public UserData? UserData { get; set; }

    public ClubData? ClubData { get; set; }

    public SquadData? SquadData { get; set; }
}
