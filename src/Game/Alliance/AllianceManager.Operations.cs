using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Alliance;

/// <summary>
/// What a manager does in his alliance. Where the server says no, somebody else was faster: he is told why, and sees what is so
/// now.
/// </summary>
partial class AllianceManager
{
    private const int LevelToReport = 5;

    /// <param name="refused">The alliance isn't what it was when it was looked at.</param>
    public void JoinAlliance(Guid alliance, Action refused) =>
        Enter(Server.JoinAlliance(alliance), AnalyticEventID.Auto_Accept_Member, refused);

    public void JoinAllianceWithKey(string key) => Enter(Server.JoinAllianceWithKey(key), AnalyticEventID.Invitation_Code_Member);

    public void CancelJoinAlliance() => Enter(Server.CancelJoinAlliance(Club.AllianceID), null);

    public void QuitAlliance()
    {
        var (alliance, own) = (AllianceData, Own);
        Enter(Server.QuitAlliance().Then(reply =>
        {
            if (reply.AllianceError == AllianceError.Success) ReportLoss(AnalyticEventID.Member_Left, alliance, own);
        }), null);
    }

    public void DissolveAlliance() => Enter(Server.DissolveAlliance(), null);

    /// <param name="refused">The name, most often: it can be changed, and tried again.</param>
    public void CreateAlliance(string channel, string name, string message, bool isPublic, bool autoAccept, int level, Action done, Action<string> refused) =>
        Server.CreateAlliance(channel, name, AllianceShield.GetBadgeStringFromAllianceName(name), message, isPublic, autoAccept, level).WithLoader()
            .Otherwise(refused).Then(reply =>
        {
            Forget();
            Take(reply);
            PopulateAlliancePageByLeagueStatus();
            done();
        });

    public void UpdateAllianceInfo(string name, bool isPublic, bool autoAccept, int level, Action done, Action<string> refused) =>
        Server.UpdateAlliance(name, AllianceShield.GetBadgeStringFromAllianceName(name), isPublic, autoAccept, level).WithLoader().Otherwise(refused)
            .Then(reply =>
        {
            Take(reply);
            done();
        });

    public void ChangeAllianceDescription(string message, Action done) => Do(Server.ChangeAllianceDescrption(message), done);

    public void ShowKeyToMembers(bool show) => Do(Server.SetShowAllianceKeyToMember(show));

    public void UpgradeAlliance(int level) => Do(Server.UpgradeAlliance(level), () =>
    {
        if (AllianceData!.Level == LevelToReport) AnalyticManager.Instance.Report(AnalyticEventID.UnlockedAllianceLevel5);
        Tell("al_level_reached", AllianceData.Level);
    });

    /// <param name="cash">In thousands.</param>
    public void DonateFund(int cash, Action? done = null) => Do(Server.DonateFund(cash), () =>
    {
        done?.Invoke();
        AnalyticManager.Instance.Report(AnalyticEventID.Alliance_Donation, ("totalDonation", cash), ("cashLeft", UserManager.Instance.UserData!.money));
        Tell("al_donated", ((decimal)cash).FormatNumberToMillions(isPositiveOnly: true));
    });

    public void AcceptAllianceMember(Guid club) => Do(Server.AcceptAllianceMember(club, isAccept: true), static () =>
    {
        AnalyticManager.Instance.Report(AnalyticEventID.Manual_Accept_Member);
        Tell("al_member_accepted");
    });

    public void DeclineAllianceMember(Guid club) => Do(Server.AcceptAllianceMember(club, isAccept: false));

    public void KickAllianceMember(Guid club, Action done)
    {
        var (alliance, member) = (AllianceData, AllianceData?.GetMemberData(club));
        Do(Server.KickAllianceMember(club), done + (() =>
        {
            ReportLoss(AnalyticEventID.Remove_Member, alliance, member);
            Tell("al_member_removed");
        }));
    }

    public void PromoteViceCaptain(Guid club, Action done) => Do(Server.PromoteViceCaptain(club), done);

    public void DemoteViceCaptain(Guid club, Action done) => Do(Server.DemoteViceCaptain(club), done);

    public void PromoteCaptain(Guid club, Action done) => Do(Server.PromoteCaptain(club), done);

    internal void LookAgain(string error)
    {
        // Whoever takes his request back too late is welcomed instead.
        if (error != "error_alliance_accepted") ServerError.Tell(error);
        Refresh();
    }

    private static void ReportLoss(AnalyticEventID id, AllianceData? alliance, AllianceMemberData? member) => AnalyticManager.Instance.Report(id,
        ("allianceLevel", alliance?.Level), ("donationWeekly", member?.FundWeekly), ("donationTotal", member?.FundGiving));

    private static void Tell(string key, params object[] values) => IPageMenu.Current?.ShowBackDropPopup(Localize(key, values));

    private void Do(ServerCall<AlliancePageReply> call, Action? done = null) => call.WithLoader().Otherwise(LookAgain).Then(reply =>
    {
        Take(reply);
        done?.Invoke();
    });

    /// <summary>The club comes or goes, or only asks: its own data say which.</summary>
    private void Enter(ServerCall<AllianceReply> call, AnalyticEventID? report, Action? refused = null) => call.WithLoader().Otherwise(error =>
    {
        LookAgain(error);
        refused?.Invoke();
    }).Then(reply =>
    {
        if (report is { } id && reply.AllianceError == AllianceError.Success) AnalyticManager.Instance.Report(id);
        if (reply.AllianceError == AllianceError.JoinAllianceWaitForApprove) Tell("al_asked_to_join");
        Forget();
        if (Club.JoinedAlliance) Load(LookAgain);
        else
        {
            // Whoever leaves is paid what still waited for him. It flies to the top bar once he has been told.
            UIManager.inst!.RewardCounters?.StartUpdatingItemsAmount();
            UserManager.Instance.RefreshUpdateClubAllianceData();
        }
    });
}
