using Quendrix.Model.Account;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;
using Quendrix.Model.Wire;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Account;

/// <summary>Brings a manager up to date and tells him everything: his records and the numbers of the game.</summary>
internal static class Login
{
    private static readonly List<PositionData> Positions =
        [.. FieldPosition.All.Select(position => new PositionData { Name = position.Name, PositionKey = position.Key })];

    private static readonly List<SpecialityData> Specialities =
        [.. CricketSpeciality.All.Select(speciality => new SpecialityData { ID = speciality.ID, Name = speciality.Name })];

    public static LoginReply Answer(Work work, ManagerAccount account)
    {
        var club = work.Get<ClubData>(account.ClubId);
        var squad = work.Get<SquadData>(account.ClubId);
        new MatchDays(work).Settle(club.LeagueID);
        CountVisit(work, account);

        var reply = new LoginReply
        {
            Code = "1",
            RecoveryWord = Secrets.GetRecoveryWord(work.Options.Folder, account),
            ServerTime = work.Now,
            UserData = account.User,
            ClubData = club,
            CricketSquadData = squad,

            GameConfig = Balance.Money.Prices(work.Now),
            PositionData = Positions,
            SpecialityData = Specialities,
            TacticData = Balance.Tactics.All,
            BaseCA = Balance.Squads.BaseCA,
            QualityStarPercentIncreasePerLevel = Balance.Squads.StarPercentIncreasePerLevel,
            QualityStarPercentRange = Balance.Squads.StarPercentRange,
            SquadConfig = Balance.Squads.Limits,
            TrainingConfig = Balance.Trainings.Settings,
            LiveMatchConfig = Balance.Squads.LiveMatch,
            ClubFameConfig = Balance.Squads.Fame,
            PromoterConfig = Balance.Transfers.Promoters,
            SpecialTransferPlayersConfig = Balance.Transfers.PremiumPool,
            InAppItemData = Balance.Money.GetItems(club.ClubLevel),
            TVRightsConfig = Balance.Money.TVRights,
            SponsorshipDetails = Balance.Money.Sponsorships,
            BaseMoneyMatchReward = Balance.Money.MatchReward,
            BaseMoneyPerLeagueLevel = Balance.Money.BaseMoneyPerLeagueLevel,
            WinBonusModifier = Balance.Money.WinBonusModifier,
            GroundConfig = Balance.Ground.Config,
            AchievementDetails = Balance.Achievements.All,
            TournamentRewardConfig = Balance.Rewards.Season,
            VideoAdsConfig = Balance.Rewards.Videos,
            FriendConfig = Balance.Rewards.Friends,
            AllianceConfig = Balance.AllianceRules.Settings,
            AllianceLevelConfig = Balance.AllianceRules.Levels,
            AllianceShopConfig = Balance.AllianceRules.Shop,
            AllianceAssignmentConfig = Balance.AllianceRules.Assignments,
            AllianceSponsrtConfig = Balance.AllianceRules.Sponsors,
            AllianceRewardConfig = Balance.AllianceRules.League,
        };
        foreach (var step in Implementations<ILoginStep>.All)
            work.Attempt($"{step.GetType().Name} of club {club.ID}", () => step.Greet(work, account, reply));
        work.Tell(new ManagerLoggedIn(account.ClubId));
        return reply;
    }

    private static void CountVisit(Work work, ManagerAccount account)
    {
        if (account.LastVisit.Date >= work.Now.Date) return;
        account.LastVisit = work.Now;
        work.Tell(new ManagerCame(account.ClubId));
    }
}
