using Quendrix.Model.Account;
using Quendrix.Model.Ground;
using static Quendrix.Server.Balance.Crowds;

namespace Quendrix.Server.Live;

/// <summary>Who comes to a home match, and what they pay.</summary>
/// <param name="Wanted">Who would have come.</param>
internal readonly record struct Gate(int Fans, int Wanted, decimal Tickets)
{
    /// <param name="price">Of a ticket.</param>
    /// <param name="raised">A building that is taken to have a level more than it has.</param>
    public static Gate Open(ClubData club, long fame, int price, FacilityType raised = FacilityType.None)
    {
        var ground = Balance.Ground.Config;
        var broadcasting = ground.BroadcastingFacility[LevelOf(FacilityType.Broadcasting)].AdditionNumberOfFans;
        var interest = GetFollowers(club.ClubLevel) * GetFameEffect(fame) * (1 + broadcasting / 100);
        var wanted = (int)(interest * GetPriceEffect(price, club.ClubLevel));

        // Whoever finds no place for his car often turns round.
        var cars = ground.ParkingLotFacility[LevelOf(FacilityType.ParkingLot)].Car;
        var arrived = wanted <= cars ? wanted : cars + (wanted - cars) * WithoutCar;
        var fans = (int)Math.Min(arrived, ground.StadiumFacility[LevelOf(FacilityType.Stadium)].Seat);
        var shops = ground.ClubUtilitiesFacility[LevelOf(FacilityType.ClubUtilities)].ExtraCashPerFans;
        return new Gate(fans, wanted, (decimal)Math.Round(fans * (price / 1000.0 + shops), 1));

        int LevelOf(FacilityType facility) => club.Ground[facility] + (facility == raised ? 1 : 0);
    }
}
