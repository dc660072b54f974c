using Quendrix.Model.Players;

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
    public List<PlayerData> MakeSquad(Nation home, int leagueLevel, double best, int count)
    {
        var shirts = random.Shuffled(Enumerable.Range(1, 99));
        var squad = new List<PlayerData>();
        foreach (var (role, speciality) in Jobs.Take(count))
        {
            var percent = best - 1.3 * squad.Count + random.Between(-3.0, 3.0);
            var ability = Balance.Squads.Quality(leagueLevel).GetCAFromPercent((float)percent);
            PlayerData player;
            do player = Make(random.Next(5) == 0 ? random.Pick(Nation.All) : home, role, speciality, ability);
            while (squad.Exists(other => ShortName(other) == ShortName(player)));
            player.ShirtNumber = shirts[squad.Count];
            squad.Add(player);
        }
        return squad;
    }

    public PlayerData Make(Nation nation, ROLES role, Guid speciality, float ability)
    {
        var age = random.Between(18, 33);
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
        Balance.Squads.SetPrices(player);
        return player;
    }

    /// <summary>Fifteen skills that add up to the ability, the role's own above the rest.</summary>
    private Dictionary<string, float> MakeSkills(ROLES role, float ability)
    {
        var shares = AllSkills.ToDictionary(skill => skill, skill => Weigh(role, skill) * random.Between(0.85, 1.15));
        var all = shares.Values.Sum();
        return shares.ToDictionary(share => share.Key, share => MathF.Round((float)(share.Value / all) * ability, 1));
    }

    private static string ShortName(PlayerData player) => PlayerUtils.FormatName(player.FirstName, player.LastName);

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
