using Quendrix.Engine.Routines;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Rewards;
using Quendrix.Model.Alliance;
using Quendrix.Model.Club;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Core;

/// <summary>Small questions about the club that several pages ask.</summary>
partial class UserManager
{
    /// <summary>The alliance's squad while its page is open, or opening; else the club's own.</summary>
    public SquadManager CurrentSquadManager => IsAllianceSquadActive ? AllianceSquadManager : SquadManager;

    /// <summary>Empty for players whom nobody has lent.</summary>
    public string GetAllianceOriginalClubName(PlayerData player) =>
        AllianceClubNames.GetValueOrDefault(AllianceOriginalPlayerClub.GetValueOrDefault(player.ID)) ?? "";

    public bool IsAllianceSquadActive => IPageMenu.Current?.LastSelectedPage == Page.Alliance;

    /// <summary>The first custom jersey is free; from then on its parts cost what the catalogue says.</summary>
    public void CalculateJerseyPrice(ClubJerseyData jersey) => ClubData!.CalculateJerseyPrice(jersey, JerseyParts!);

    public void CalculateEmblemPrice(ClubEmblemData emblem) => ClubData!.CalculateEmblemPrice(emblem, EmblemParts!);

    /// <summary>
    /// Fetches anew whether the club is in an alliance, and in which. What others have decided about it meanwhile is told, once.
    /// </summary>
    public void RefreshUpdateClubAllianceData(Action? callback = null) =>
        NetworkController.Instance.GetClubAllianceData()
            .Quietly()
            .Always(() => callback?.Invoke())
            .Then(reply =>
            {
                var alliance = reply.ClubAllianceData;
                ClubData!.AllianceID = Guid.Parse(alliance["AllianceID"]);
                ClubData.JoinedAlliance = alliance["JoinedAlliance"] == "True";
                if (DateTimeHelper.TryParse(alliance["LastJoinedAlliance"], out var time, DateTimeKind.Utc))
                    ClubData.LastJoinedAlliance = time;
                if (DateTimeHelper.TryParse(alliance.GetValueOrDefault("MemberSince") ?? "", out var since, DateTimeKind.Utc))
                    ClubData.MemberSince = since;
                if (FindDecisions(reply).ToList() is { Count: > 0 } decisions) news.Add(Run(TellDecisions(decisions)));
            });

    private static IEnumerable<BasePopup> FindDecisions(ClubAllianceReply reply)
    {
        (string What, string? Who)[] decisions =
        [
            ("al_removed", reply.RemovedFrom), ("al_declined", reply.DeclinedBy), ("al_accepted", reply.AcceptedBy), ("al_replaced", reply.ReplacedBy),
            ($"al_chosen_{(int?)reply.NewRole}", reply.NewRole is null ? null : Instance.ClubData!.ManagerName),
        ];
        foreach (var (what, who) in decisions)
            if (who is not null) yield return new MessagePopup(Localize($"{what}_title"), Localize($"{what}_info", who)) { IsToldOnce = true };
        if (reply.PaidOut != default) yield return new RewardItemPopup(reply.PaidOut, Localize("al_paid_out"));
    }

    /// <summary>They wait while he writes, as a popup would take his next letters.</summary>
    private static IEnumerator<Wait> TellDecisions(List<BasePopup> decisions)
    {
        yield return Wait.Until(static () => UIManager.inst is { IsSafeToSpawnExternalPopup: true });
        foreach (var decision in decisions) UIManager.inst!.Interrupt(decision);
    }

    /// <summary>
    /// Changes the club, unless its league is about to start: then the manager is told. Meanwhile he can't press anything twice.
    /// </summary>
    public void WhenClubIsFree(Action change) => AskLeagueStatus(status =>
    {
        if (status == LeagueStatus.LeagueStarting) ShowCannotModifyClubMessagePopup();
        else change();
    });

    /// <summary>For what a press leads to. Until the answer is there nothing can be pressed, so that a double click asks once.</summary>
    public void AskLeagueStatus(Action<LeagueStatus> answered)
    {
        LoaderPopup.Show();
        CheckLeagueStatusChanged(status =>
        {
            answered(status);
            LoaderPopup.Hide();
        });
    }

    /// <summary>Tells that the club can't be changed while its league starts.</summary>
    public void ShowCannotModifyClubMessagePopup()
    {
        if (UIManager.inst?.GetPopup<MessagePopup>() is null)
            UIManager.inst?.Show(new MessagePopup(Localize("cannot_modify_club_title"), Localize("cannot_modify_club_message")));
    }
}
