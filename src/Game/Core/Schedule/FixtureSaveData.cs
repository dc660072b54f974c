using System.Runtime.InteropServices;
using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Core.Schedule;

/// <summary>A schedule as it is kept in a file, under these names.</summary>
public sealed class FixtureSaveData
{
    public Guid userID;

    /// <summary>The season league that the schedule is of; empty when the club was in none.</summary>
    public Guid leagueCompetitiveID;

    /// <summary>The alliance league that the schedule is of; empty when the club was in none.</summary>
    public Guid allianceLeagueID;
    public AllianceLeagueStatus allianceLeagueStatus;
    public DateTime getAllianceLeagueDate;

    /// <summary>The club's own matches, in the season and the alliance league.</summary>
    public List<MatchData> myFixture = [];
    public List<MatchData> friendFixture = [];

    /// <summary>All matches of the season league, the earliest first.</summary>
    public List<MatchData> leagueFixture = [];

    public bool IsEmpty => leagueCompetitiveID == Guid.Empty && allianceLeagueID == Guid.Empty;

    public IEnumerable<List<MatchData>> Lists => [myFixture, friendFixture, leagueFixture];

    /// <summary>False when the club has moved on to another league since, as at the turn of a season.</summary>
    public bool IsUpToDateFor(ClubData club) =>
        leagueCompetitiveID == club.Competitives.GetValueOrDefault(CompetitiveType.League) &&
        allianceLeagueID == club.Competitives.GetValueOrDefault(CompetitiveType.AllianceLeague) &&
        (leagueCompetitiveID == Guid.Empty || leagueFixture.Count > 0);

    /// <summary>Replaces the match wherever it stands. Each list can hold it once.</summary>
    public void TakeResult(MatchData result)
    {
        foreach (var list in Lists)
            if (list.FindIndex(match => match.ID == result.ID) is >= 0 and var index) list[index] = result;
    }

    /// <returns>False when the club's name and emblem were known already.</returns>
    public bool TakeClub(ClubInfoData club)
    {
        var isChanged = false;
        foreach (var list in Lists)
            foreach (ref var match in CollectionsMarshal.AsSpan(list))
                isChanged |= Renew(ref match.HomeClub, club) || Renew(ref match.AwayClub, club);
        return isChanged;
    }

    private static bool Renew(ref ClubInfoData known, ClubInfoData club)
    {
        if (known.ID != club.ID || known.IsSimilarData(club)) return false;
        (known.Name, known.EmblemData) = (club.Name, club.EmblemData);
        return true;
    }
}
