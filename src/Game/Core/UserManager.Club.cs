using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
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
    /// Fetches anew whether the club is in an alliance, and in which. Who was removed, or not taken in, is told so, once.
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
                if (reply.RemovedFrom is { } last)
                    UIManager.inst?.Show(new MessagePopup(Localize("al_removed_title"), Localize("al_removed_info", last)));
                if (reply.DeclinedBy is { } other)
                    UIManager.inst?.Show(new MessagePopup(Localize("al_declined_title"), Localize("al_declined_info", other)));
            });

    /// <summary>
    /// Changes the club, unless its league is about to start: then the manager is told. Meanwhile he can't press anything twice.
    /// </summary>
    public void WhenClubIsFree(Action change)
    {
        LoaderPopup.Show();
        CheckLeagueStatusChanged(status =>
        {
            if (status == LeagueStatus.LeagueStarting) ShowCannotModifyClubMessagePopup();
            else change();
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
