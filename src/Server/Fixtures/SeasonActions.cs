using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Rewards;
using Quendrix.Server.Account;
using Quendrix.Server.Actions;
using Quendrix.Server.Finance;
using Quendrix.Server.World;

namespace Quendrix.Server.Fixtures;

/// <summary>Where the season stands, and the step into the next.</summary>
public sealed class SeasonActions : Feature
{
    public LeagueStatusReply GetLeagueStatus() => new(Seasons.GetStatus(Work, Work.Look<ManagerAccount>(UserId)));

    /// <summary>Who plays in the manager's league.</summary>
    public LeagueDataReply GetLeagueData()
    {
        var league = Work.Look<League>(Work.Look<ClubData>(ClubId).LeagueID);
        return new LeagueDataReply(new LeagueData { ID = league.ID.ToString(), Clubs = [.. league.Clubs.Select(Describe)] });

        ClubLeagueData Describe(Guid club) =>
            new() { ID = club.ToString(), Name = Work.Look<ClubData>(club).Name, IsHuman = !league.Bots.Contains(club) };
    }

    public NextSeasonReply UpdateSquadForNextSeason(Guid squadID)
    {
        CheckSquad(squadID);
        Refusal.If(Seasons.GetStatus(Work, Account).CurrentStatus == LeagueStatus.LeagueStarting, "The next season hasn't started yet.");
        Seasons.Enter(Work, Account);
        return new NextSeasonReply(User.LeagueStartTimeStamp, DailyCalendar.Open(Work, Account)) { CricketSquadData = Squad, ClubData = Club };
    }

    /// <summary>The prize for the place that the club had at the end of its last season. Once.</summary>
    public TournamentRewardReply ClaimTournamentReward()
    {
        Refusal.If(!Club.HasTournamentRewardToClaim, "error_reward_claimed");
        Club.HasTournamentRewardToClaim = false;
        Club.ShowTournamentRewardDone = true;
        // It belongs to the season that has earned it.
        var lastSeason = User.LeagueStartTimeStamp == default ? Now : User.LeagueStartTimeStamp.Date.AddDays(-1);
        var prize = new Goods { Cash = Club.TournamentReward!.CashPrice, Tokens = Club.TournamentReward.TokenPrice };
        new Purse(Work, Account) { Time = lastSeason }.Receive(Income.CompetitivePrize, prize);
        return new TournamentRewardReply(Club.TournamentReward) { ClubData = Club, UserData = User };
    }
}
