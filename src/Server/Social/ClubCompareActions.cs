using Quendrix.Model.Account;
using Quendrix.Model.Ground;
using Quendrix.Model.Social;
using Quendrix.Model.Squad;
using Quendrix.Server.Actions;
using Quendrix.Server.Alliance;
using Quendrix.Server.Data;
using Quendrix.Server.Ground;
using Quendrix.Server.World;

namespace Quendrix.Server.Social;

/// <summary>The manager's club and another one side by side.</summary>
public sealed class ClubCompareActions : Feature
{
    public ClubCompareReply GetClubCompare(Guid opponantClubID) => Work.TryGet<ClubData>(opponantClubID, out _)
        ? new ClubCompareReply(Success: true, Describe(ClubId), Describe(opponantClubID))
        : new ClubCompareReply(Success: false, null, null);

    private ClubCompareData Describe(Guid id)
    {
        var (club, squad) = (Work.Look<ClubData>(id), Work.Look<SquadData>(id));
        var data = new ClubCompareData
        {
            ActiveJersey = club.GetActiveJerseyData(),
            ActiveEmblem = club.GetActiveEmblemData(),
            ClubName = club.Name,
            CAScore = squad.AverageCAForLineup,
            FoundedDate = club.FoundedDate,
            RequstingFriend = club.PendingFriendList.Contains(ClubId),
            LeagueLevel = club.ClubLevel,
            ManagerLevel = club.ManagerLevel,
            ManagerName = club.ManagerName,
            Nationality = club.Country,
            Location = club.City,
            Stadium = club.StadiumName,
            StadiumCapacity = club.StadiumCapacity,
            FanClub = club.FanClub,
            AverageAge = (float)squad.Players.Select(static player => player.Age).DefaultIfEmpty().Average(),
            TeamValue = squad.Players.Sum(static player => player.MarketValue),
            Squad = WithoutPlans(squad),
            ClubFame = squad.ClubFame,
            WorldRanking = club.WorldRanking,
            OrangeTrophyReward = club.OrangeTrophyReward,
            PurpleTrophyReward = club.PurpleTrophyReward,
            Trophies = club.Trophies,
        };
        if (Alliances.Of(Work, club.ID) is { } alliance) (data.AllianceName, data.Channel) = (alliance.Name, alliance.Channel);
        AddManager(data, club);
        if (club.LeagueID != Guid.Empty) AddLeague(data, club);
        return data;
    }

    /// <summary>Everybody sees who plays and where he stands. Tactics and the bowlers of the overs are the manager's secret.</summary>
    private static SquadData WithoutPlans(SquadData squad) => new()
    {
        ID = squad.ID,
        Players = squad.Players,
        LineUp = squad.LineUp,
        Batters = squad.Batters,
        WicketKeepers = squad.WicketKeepers,
        TotalCAForLineup = squad.TotalCAForLineup,
        TotalCAForAllPlayers = squad.TotalCAForAllPlayers,
        AverageCAForLineup = squad.AverageCAForLineup,
        AverageCAForAllPlayers = squad.AverageCAForAllPlayers,
        CAScore = squad.CAScore,
        CAStar = squad.CAStar,
        ManagerFame = squad.ManagerFame,
        SquadFame = squad.SquadFame,
    };

    private void AddManager(ClubCompareData data, ClubData club)
    {
        if (Work.ManagerOf(club.ID) is { } manager)
        {
            (data.Cash, data.FBID) = (manager.User.money, manager.Facebook);
            data.ActiveAchievementSticker = manager.User.ActiveAchievementSticker;
            data.LastPosition = Work.LookOrNew<Honours>(club.ID).LastPlace;
        }
        else if (Neighbours.Find(Work, club.ID) is { } neighbour)
        {
            var career = new Career(neighbour, Now);
            (data.Cash, data.ManagerLevel, data.Form) = (career.GetCash(club.ClubLevel), career.ManagerLevel, career.Form);
            (data.CurrentPosition, data.LastPosition) = (career.Place, career.GetLastPlace(club.ClubLevel));
            (data.Trophies, data.ActiveAchievementSticker) = (NeighbourShelf.GetTrophies(career, club.ClubLevel), NeighbourShelf.GetStickers(career));
            data.StadiumCapacity = CountSeats(neighbour);
        }
    }

    private int CountSeats(Neighbour neighbour)
    {
        var ground = Work.Get<NeighbourGround>(neighbour.Club);
        ground.Settle(neighbour, Now);
        return (int)Balance.Ground.Config.StadiumFacility[ground.Levels[FacilityType.Stadium]].Seat;
    }

    private void AddLeague(ClubCompareData data, ClubData club)
    {
        var matches = GetMatches(club.ID);
        data.Form = Table.GetForm(club, matches);
        data.CurrentPosition = Table.FindPlace(club.ID, Work.Look<League>(club.LeagueID), matches);
    }
}
