using Quendrix.Game.Alliance;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Server.Alliance.Assignments;
using Quendrix.Server.Alliance.Sponsors;
using Quendrix.Server.Data;

namespace Quendrix.Game.Tests.Alliance;

/// <summary>A new manager on the alliance page, and what others do there meanwhile.</summary>
internal static class AllianceGame
{
    private static ClubData Club => UserManager.Instance.ClubData!;

    public static TestGame Open(string language = "EN", int width = 1920, int height = 1080)
    {
        var game = TestGame.LoggedIn();
        LocalizationManager.Instance.SetLanguage(language);
        game.Resize(width, height);
        IPageMenu.Current!.OpenPage(Page.Alliance);
        game.WaitFor("Rain Delay");
        return game;
    }

    public static void Join(this TestGame game, string alliance)
    {
        game.Press($"join_{alliance}");
        game.WaitFor("Help today");
    }

    /// <summary>Changes the manager's alliance behind his back.</summary>
    public static void OnAlliance(this TestGame game, Action<Work, AllianceData> change)
    {
        var id = Club.AllianceID;
        game.OnServer(work => change(work, work.Get<AllianceData>(id)));
    }

    public static void LookAgain(this TestGame game)
    {
        AllianceManager.Instance.Refresh();
        game.Pass(0.5f);
        game.WaitForAnswers();
    }

    /// <summary>The manager becomes captain, nobody has signed a sponsor or claimed for the fund, and some clubs want to join.</summary>
    public static void LeadAlliance(this TestGame game, int applicants)
    {
        var own = Club.ID;
        game.OnAlliance((work, alliance) =>
        {
            alliance.Captain = own;
            alliance.Fund = 5000;
            work.GetOrAdd<SponsorBook>(alliance.ID).Contracts.Clear();
            work.GetOrAdd<AssignmentBook>(alliance.ID).Group.Clear();
            alliance.AllianceTrophys = new() { [AllianceTrophy.FirstPriceTrophy] = 2, [AllianceTrophy.ThirdPriceTrophy] = 1 };
            foreach (var club in work.All<ClubData>().Where(static club => club.AllianceID == Guid.Empty).Take(applicants).ToList())
            {
                alliance.ToBeApproveMember.Add(club.ID);
                work.Get<ClubData>(club.ID).AllianceID = alliance.ID;
            }
        });
        game.LookAgain();
    }
}
