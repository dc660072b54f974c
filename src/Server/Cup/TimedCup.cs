using Newtonsoft.Json;
using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Server.Balance;
using Quendrix.Server.Data;

namespace Quendrix.Server.Cup;

/// <summary>A cup of some hours. Whoever plays a match in it takes part.</summary>
[Kind("Cup")]
public sealed class TimedCup
{
    public Guid ID { get; set; }
    public int Hours { get; set; }
    public DateTime Start { get; set; }
    public List<CupClub> Clubs { get; set; } = [];

    [JsonIgnore]
    public DateTime End => Start.AddHours(Hours);

    [JsonIgnore]
    public CupLength Length => Array.Find(Balance.Cups.Lengths, length => length.Hours == Hours)!;

    /// <summary>The first place first. Whoever has as many points as another is before him with more runs.</summary>
    internal List<(CupClub Club, ClubPoints Points)> Rank(DateTime time) =>
    [
        .. Clubs.Select(club => (Club: club, Points: club.GetPoints(time)))
            .OrderByDescending(static place => place.Points.P).ThenByDescending(static place => place.Points.Run),
    ];

    internal void Invite(ClubData guest) => Clubs.Add(new CupClub { ID = guest.ID, Guest = guest });

    internal CupClub Enter(Guid club)
    {
        if (Clubs.Find(known => known.ID == club) is { } known) return known;
        Clubs.Add(known = new CupClub { ID = club });
        return known;
    }
}
