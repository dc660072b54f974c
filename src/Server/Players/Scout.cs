using Quendrix.Model.Containers;
using Quendrix.Model.Players;
using Quendrix.Server.Balance;
using Quendrix.Server.World;

namespace Quendrix.Server.Players;

/// <summary>Finds players who would fit into a league of this level.</summary>
internal sealed class Scout(Random random, int level)
{
    private static readonly WeightedRandomizer<ROLES> Wanted =
        WeightedRandomizer.From(new Dictionary<ROLES, int> { [ROLES.BT] = 2, [ROLES.BL] = 2, [ROLES.AR] = 1 });

    private readonly PlayerMaker maker = new(random);

    /// <summary>Good players are rare.</summary>
    public PlayerData Find()
    {
        var (least, most) = Newcomers.OnMarket;
        var percent = least + (most - least) * Math.Pow(random.NextDouble(), 2);
        return Make(percent, hasSpeciality: random.Next(3) > 0);
    }

    /// <param name="rank">The higher, the better he is, and the dearer: there is somebody for everybody.</param>
    public PlayerData FindPremium(int rank)
    {
        var (least, most) = Newcomers.Premium;
        var player = Make(least + (most - least) * (rank + random.NextDouble()) / Transfers.PremiumPlayers, hasSpeciality: true);
        player.TokenPrice = Transfers.GetPremiumPrice(player, level);
        return player;
    }

    /// <summary>Looks on until it is somebody who can't be taken for one of the others.</summary>
    public static PlayerData FindUnlike(IReadOnlyCollection<PlayerData> others, Func<PlayerData> find)
    {
        PlayerData player;
        do player = find();
        while (others.Any(other => other.ShirtNumber == player.ShirtNumber || PlayerUtils.GetShortName(other) == PlayerUtils.GetShortName(player)));
        return player;
    }

    /// <summary>Somebody who wants to play for a new manager.</summary>
    public PlayerData FindFan() => Make(Newcomers.Fan, hasSpeciality: true);

    private PlayerData Make(double percent, bool hasSpeciality)
    {
        var role = Wanted.TakeOne(random);
        var specialities = CricketSpeciality.All.Where(speciality => SpecialityRules.Suits(role, speciality.Spec)).ToList();
        var player = maker.Make(random.Pick(Homeland.All), role, hasSpeciality ? random.Pick(specialities).ID : default,
            Balance.Squads.Quality(level).GetCAFromPercent((float)percent));
        player.ShirtNumber = random.Between(1, 99);
        return player;
    }
}
