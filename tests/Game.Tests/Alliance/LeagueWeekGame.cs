using Quendrix.Engine.Widgets;
using Quendrix.Game.Alliance;
using Quendrix.Game.Alliance.Nominations;
using Quendrix.Game.Alliance.Playoffs;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Players;
using Quendrix.Server.Account;

namespace Quendrix.Game.Tests.Alliance;

/// <summary>A captain who looks at the league on several days. Each day the game starts anew.</summary>
internal sealed class LeagueWeekGame : IDisposable
{
    private readonly Stack<TestGame> games = [];
    private readonly string language;
    private readonly (int Width, int Height) size;

    public LeagueWeekGame(string language = "EN", int width = 1920, int height = 1080)
    {
        (this.language, size) = (language, (width, height));
        games.Push(AllianceGame.Open(language, width, height));
        Game.Press("join_Late Cut");
        Game.WaitFor(Localize("al_help_today"));
        Game.LeadAlliance(applicants: 0);
    }

    public TestGame Game => games.Peek();

    /// <summary>Who stands first in the list of those who can be lent.</summary>
    public PlayerData FirstToLend => Game.Find<NominateOneMorePlayerPopup>().First<ListView<PlayerData>>()!.Items[0];

    public void Dispose()
    {
        while (games.TryPop(out var game)) game.Dispose();
    }

    /// <summary>To the next day of this name, and to the league.</summary>
    public void GoTo(DayOfWeek day, double hour)
    {
        var now = DataManager.Instance.ServerTime;
        var then = now.Date.AddDays(((int)day - (int)now.DayOfWeek + 7) % 7).AddHours(hour);
        if (then < now) then = then.AddDays(7);
        var user = UserManager.Instance.UserData!.ID;
        Game.Clock.Advance(then - now);
        Game.OnServer(work => work.Get<ManagerAccount>(user).LastDailyReward = work.Now);
        games.Push(Game.StartAgain());
        Game.PlayUntil(LoadSceneManager.HOME);
        LocalizationManager.Instance.SetLanguage(language);
        Game.Resize(size.Width, size.Height);
        IPageMenu.Current!.OpenPage(Page.Alliance);
        Game.WaitFor(Localize("al_help_today"));
        Game.WaitForAnswers();
        AlliancePage.Instance!.OpenPage(AllianceLeagueUI.Key);
        Game.Pass(1);
    }
}
