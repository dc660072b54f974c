using Newtonsoft.Json.Linq;
using Quendrix.Engine;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui.Popups;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Squad;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Account;

partial class AuthenticationManager
{
    /// <summary>Brings the club to another device, together with its name and the manager's. Only for the owner's eyes.</summary>
    public string RecoveryWord { get; private set; } = "";

    /// <summary>Fills the model with what a login or registration answered.</summary>
    private void DataMapping(JObject reply, Action<bool> callback)
    {
        try
        {
            FillModel(LoginReply.Read(reply, static unreadable => Log.Error($"AuthenticationManager: a setting of the login can't be read. {unreadable}")));
        }
        catch (Exception exception)
        {
            Log.Error("AuthenticationManager: the login can't be read", exception);
            NetworkErrorPopup.Show("startup_error");
            return;
        }
        EnterSeason(then: () => callback(true));
    }

    private void FillModel(LoginReply login)
    {
        if (login.CricketSquadData.Players.Count == 0) throw new InvalidDataException("The squad has no players.");
        RecoveryWord = login.RecoveryWord;
        Log.Conceal(RecoveryWord);
        DataManager.Instance.Load(login);

        var user = UserManager.Instance;
        user.UserData = login.UserData;
        user.ClubData = login.ClubData;
        user.SquadData = login.CricketSquadData;
        user.AllianceCompactInfo = login.AllianceNotificationInfo;
        user.SpecialTransferPlayers = login.SpecialTransferPlayers;
        user.IsLogin = true;
        LostClub.Remember(user.ClubData.Name);
        if (!user.UserData.IsTutorialCompleted) BeginWithNewClub(user.UserData.ID);
        RepairSquad(user.SquadManager);
        if (UnsavedSquad.Take(user.SquadManager, user.SquadData) is { } kept) user.SquadManager.GoOn(kept.Edited);

        user.StartNewsTimer();
        user.StartSquadUpdateTimer();
        user.StartCheckFacilityRewardTimer();
        user.GetJerseyAndEmblemParts();
        ReportLogin();
        AutoAddFacebookFriends();
    }

    /// <summary>It may have been founded without the game hearing of it. The prizes have gone into it.</summary>
    private void BeginWithNewClub(Guid manager)
    {
        WonPrizes.Clear();
        Stage!.Services.Preferences.Set(Invitation.referralUserIDKey, $"{manager}");
    }

    /// <summary>Players may have left since the squad was last saved.</summary>
    private static void RepairSquad(SquadManager manager)
    {
        var squad = manager.SquadData;
        if (!SquadBuilder.Mend(squad, DataManager.Instance.ServerTime)) return;
        manager.ReverseChange();
        NetworkController.Instance.UpdateSquadData(squad.LineUp, manager.GetCurrentSubSquadSetting(), squad.NewTactics).Quietly();
    }

    /// <summary>Takes the club into the season that has begun since it last played. A refusal leaves it where it is.</summary>
    private static void EnterSeason(Action then)
    {
        var user = UserManager.Instance;
        if (user.UserData!.LeagueStartTimeStamp == default)
        {
            then();
            return;
        }
        NetworkController.Instance.GetSeasonLeagueStatus().Otherwise(_ => then()).Then(reply =>
        {
            var league = reply.LeagueStatus;
            if (league.CurrentStatus != LeagueStatus.LeagueReady || league.LeagueStartTimeStamp == user.UserData.LeagueStartTimeStamp) then();
            else BeginSeason(then);
        });
    }

    private static void BeginSeason(Action then)
    {
        var user = UserManager.Instance;
        var players = user.SquadData.Players;
        NetworkController.Instance.UpdateSquadForNextSeason().Quietly().Always(then).Then(season =>
        {
            (user.UserData!.LeagueStartTimeStamp, DataManager.Instance.DailyRewardData) = (season.LeagueStartTimeStamp, season.DailyReward);
            user.PlayersGoneWithSeason = players.FindAll(player => !user.SquadData.IsInSquad(player.ID));
        });
    }
}
