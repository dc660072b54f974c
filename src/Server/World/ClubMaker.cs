using Quendrix.Model.Account;
using Quendrix.Model.Club;
using Quendrix.Model.Squad;
using Quendrix.Server.Data;

namespace Quendrix.Server.World;

/// <summary>Founds clubs: name, colours, ground and squad.</summary>
internal sealed class ClubMaker(Work work, Random random)
{
    private static readonly string[] Nicknames =
    [
        "Lanterns", "Kingfishers", "Mongooses", "Banyans", "Herons", "Drummers", "Weavers", "Millers", "Pelicans", "Otters",
        "Ramparts", "Wayfarers", "Cobblers", "Badgers", "Hornbills", "Geckos", "Larks", "Pathfinders", "Tidesmen", "Stonecutters",
        "Bellringers", "Comets", "Harbourmen", "Clockmakers", "Monsoons", "Ferrymen",
    ];

    /// <summary>The computer's clubs were there before the first manager came.</summary>
    private static readonly TimeSpan LongestPast = TimeSpan.FromDays(800);

    private static readonly string[] Grounds = ["Oval", "Park", "Meadow", "Gardens", "Field", "Green"];

    private readonly Tailor tailor = new(random);

    /// <summary>So that no two clubs of a league share one.</summary>
    private Queue<string> nicknames = [];

    /// <summary>Of clubs that the new ones will play with.</summary>
    public HashSet<string> TakenNicknames { get; init; } = [];

    public static string NicknameOf(ClubData club) => club.Name.Split(' ')[^1];

    /// <summary>A club of the computer's. Its squad comes later, see <see cref="NeighbourSquads"/>.</summary>
    public ClubData MakeBot(int leagueLevel)
    {
        var nation = random.Pick(Homeland.All);
        var club = Make(nation, nation.NamePerson(random), leagueLevel);
        var neighbour = new Neighbour { Club = club.ID, Season = work.Now };
        neighbour.Founded = club.FoundedDate -= neighbour.Trait("age") * LongestPast;
        Neighbours.Add(work, neighbour);
        return club;
    }

    /// <summary>A club for a new manager.</summary>
    public ClubData MakeFirst(Homeland nation, string managerName)
    {
        var club = Make(nation, managerName, leagueLevel: 1);
        work.Add(club.ID, MakeSquad(work, random, nation, leagueLevel: 1, Balance.Newcomers.BestOfManager, Balance.Start.Players));
        return club;
    }

    /// <summary>A club that only comes to play cups. No league knows it, so it isn't stored.</summary>
    public ClubData MakeGuest(int leagueLevel)
    {
        var nation = random.Pick(Homeland.All);
        var club = Invent(nation, nation.NamePerson(random), leagueLevel);
        club.ID = GuestClub.Mark(club.ID);
        return club;
    }

    public static SquadData MakeSquad(Work work, Random random, Homeland nation, int leagueLevel, double best, int playerCount)
    {
        var squad = SquadBuilder.Build(new PlayerMaker(random).MakeSquad(nation, leagueLevel, best, playerCount), work.Now, random.NextId());
        squad.NewTactics = Balance.Tactics.Usual;
        Balance.Squads.Rate(squad, leagueLevel);
        return squad;
    }

    private ClubData Make(Homeland nation, string managerName, int leagueLevel)
    {
        var club = Invent(nation, managerName, leagueLevel);
        work.SetName(NameKind.Club, club.Name, club.ID);
        work.Add(club.ID, club);
        return club;
    }

    private ClubData Invent(Homeland nation, string managerName, int leagueLevel)
    {
        var city = random.Pick(nation.Cities);
        var name = FindFreeName(city);
        var (emblem, jersey) = tailor.Dress(name);
        var club = new ClubData
        {
            ID = random.NextId(),
            Name = name,
            StadiumName = $"{city} {random.Pick(Grounds)}",
            City = city,
            Country = nation.Code,
            ManagerName = managerName,
            FanClub = $"Friends of {city}",
            FoundedDate = work.Now,
            ClubLevel = leagueLevel,
            Emblems = { [emblem.ID] = emblem },
            Jerseys = { [jersey.ID] = jersey },
            FreeEmblem = { emblem.ID },
            FreeJersey = { jersey.ID },
            ActiveEmblemID = emblem.ID,
            ActiveJersey = jersey.ID,
            StadiumCapacity = (int)Balance.Ground.Config.StadiumFacility[Balance.Ground.StartLevel].Seat,
        };
        new Equipment().Renew(club);
        return club;
    }

    private string FindFreeName(string city)
    {
        for (var tries = 0; ; tries++)
        {
            if (nicknames.Count == 0) nicknames = new Queue<string>(random.Shuffled(Nicknames).Except(TakenNicknames));
            var name = $"{city} {nicknames.Dequeue()}";
            if (tries > Nicknames.Length) name += $" {tries}";
            if (work.FindName(NameKind.Club, name) == null) return name;
        }
    }
}
