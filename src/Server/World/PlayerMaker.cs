using Quendrix.Model.Players;
using static Quendrix.Server.Balance.Newcomers;

namespace Quendrix.Server.World;

/// <summary>Invents players.</summary>
internal sealed class PlayerMaker(Random random)
{
    private static readonly string[] AllSkills =
        [.. QualityUtil.BattingGroup, .. QualityUtil.FieldingGroup, .. QualityUtil.PhysicalGroup];
    private static readonly string[] BowlerSkills = ["Bowling", "BowlCreativity", "Strength", "Stamina"];

    /// <summary>What a squad needs, the better players first: the first eleven can bat, bowl and keep.</summary>
    private static readonly (ROLES Role, Guid Speciality)[] Jobs =
    [
        (ROLES.BT, CricketSpeciality.POWERBATSMEN), (ROLES.BL, CricketSpeciality.FASTBOWLER),
        (ROLES.BT, CricketSpeciality.PRECISIONBATSMAN), (ROLES.AR, default),
        (ROLES.BT, CricketSpeciality.WICKETKEEPER), (ROLES.BL, CricketSpeciality.SPINBOWLER), (ROLES.BT, default),
        (ROLES.BL, default), (ROLES.AR, CricketSpeciality.CATCHER), (ROLES.BL, CricketSpeciality.FASTBOWLER), (ROLES.BT, default),
        (ROLES.BL, default), (ROLES.BT, default), (ROLES.BL, default), (ROLES.AR, default),
        (ROLES.BT, CricketSpeciality.WICKETKEEPER), (ROLES.BL, default), (ROLES.BT, default), (ROLES.BL, default),
        (ROLES.AR, default), (ROLES.BT, default), (ROLES.BL, default), (ROLES.BT, default), (ROLES.BL, default),
        (ROLES.BT, default),
    ];

    /// <summary>Players for one club, whose best is worth so many percent in a league of this level.</summary>
    public List<PlayerData> MakeSquad(Homeland home, int leagueLevel, double best, int count)
    {
        var shirts = random.Shuffled(Enumerable.Range(1, 99));
        var squad = new List<PlayerData>();
        foreach (var (role, speciality) in Jobs.Take(count))
        {
            var percent = best - StepDown * squad.Count + random.Between(-Luck, Luck);
            var ability = Balance.Squads.Quality(leagueLevel).GetCAFromPercent((float)percent);
            var player = MakeTeammate(squad, home, role, speciality, ability, Oldest);
            player.ShirtNumber = shirts[squad.Count];
            squad.Add(player);
        }
        return squad;
    }

    /// <summary>A youngster who takes over the job and the shirt of somebody who has left.</summary>
    public PlayerData MakeSuccessor(PlayerData last, List<PlayerData> squad, Homeland home, float ability)
    {
        var player = MakeTeammate(squad, home, last.GetRole(), last.SpecialityID, ability, OldestYoungster);
        player.ShirtNumber = last.ShirtNumber;
        return player;
    }

    public PlayerData Make(Homeland nation, ROLES role, Guid speciality, float ability, int oldest = Oldest)
    {
        var age = random.Between(Youngest, oldest);
        var player = new PlayerData
        {
            ID = random.NextId(),
            FirstName = random.Pick(nation.FirstNames),
            LastName = random.Pick(nation.LastNames),
            Nationality = nation.Code,
            Height = random.Between(165, 198),
            Weight = random.Between(62, 98),
            Hand = random.Pick([Aptitude.Right, Aptitude.Right, Aptitude.Right, Aptitude.Left, Aptitude.Either]),
            Age = age,
            RetireAge = random.Between(Math.Max(age + 2, 34), 40),
            Condition = 100,
            Morale = random.Between(60, 85),
            ContractDuration = random.Between(2, 5),
            Role = role.ToString(),
            SpecialityID = speciality,
            Attributes = MakeSkills(role, ability),
            TrainingFactor = 1,
            PlayerFame = random.Between(Balance.Squads.Limits.MinPlayerFame, Balance.Squads.Limits.MaxPlayerFame),
        };
        player.CA = player.Attributes.Values.Sum();
        Balance.Transfers.SetPrices(player);
        return player;
    }

    /// <summary>Makes all that he can better or worse.</summary>
    public static void Grow(PlayerData player, float factor)
    {
        foreach (var skill in player.Attributes.Keys.ToList()) player.Attributes[skill] = MathF.Round(player.Attributes[skill] * factor, 1);
        player.CA = player.Attributes.Values.Sum();
        Balance.Transfers.SetPrices(player);
    }

    /// <summary>Most come from the club's own country, and no two of a squad can be taken for each other.</summary>
    private PlayerData MakeTeammate(List<PlayerData> squad, Homeland home, ROLES role, Guid speciality, float ability, int oldest)
    {
        PlayerData player;
        do player = Make(random.Next(5) == 0 ? random.Pick(Homeland.All) : home, role, speciality, ability, oldest);
        while (squad.Exists(other => PlayerUtils.GetShortName(other) == PlayerUtils.GetShortName(player)));
        return player;
    }

    /// <summary>Fifteen skills that add up to the ability, the role's own above the rest.</summary>
    private Dictionary<string, float> MakeSkills(ROLES role, float ability)
    {
        var shares = AllSkills.ToDictionary(skill => skill, skill => Weigh(role, skill) * random.Between(0.85, 1.15));
        var all = shares.Values.Sum();
        return shares.ToDictionary(share => share.Key, share => MathF.Round((float)(share.Value / all) * ability, 1));
    }

    private static double Weigh(ROLES role, string skill)
    {
        var isBatting = QualityUtil.BattingGroup.Contains(skill);
        var isBowling = BowlerSkills.Contains(skill);
        return role switch
        {
            ROLES.BT when isBatting => 1.4,
            ROLES.BL when isBowling => 1.5,
            ROLES.AR when isBatting || isBowling => 1.2,
            _ => 1,
        };
    }
}
