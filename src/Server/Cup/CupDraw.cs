using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Squad;

namespace Quendrix.Server.Cup;

/// <summary>A cup match that is about to be played. The opponent plays away.</summary>
/// <param name="Strength">Of the club when it drew. Another team meets the same opponent anew, who is again as good as it needs.</param>
/// <param name="Factor">How strong the opponent is beside the club.</param>
public sealed record CupDraw(Guid Cup, Guid Match, float Strength, float Factor, ClubData Opponent, SquadData Squad)
{
    public MatchData Describe(ClubData home, DateTime time) => new()
    {
        ID = Match, LeagueType = CompetitiveType.Cup, Time = time, HomeClub = home.GetClubInfoData(), AwayClub = Opponent.GetClubInfoData(),
    };
}
