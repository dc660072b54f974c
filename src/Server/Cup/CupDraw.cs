using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Squad;

namespace Quendrix.Server.Cup;

/// <summary>A cup match that is about to be played. The opponent plays away.</summary>
/// <param name="Strength">Of the club when it drew. With another team it has to draw again, since opponents fit.</param>
public sealed record CupDraw(Guid Cup, Guid Match, float Strength, ClubData Opponent, SquadData Squad)
{
    public MatchData Describe(ClubData home, DateTime time) => new()
    {
        ID = Match, LeagueType = CompetitiveType.Cup, Time = time, HomeClub = home.GetClubInfoData(), AwayClub = Opponent.GetClubInfoData(),
    };
}
