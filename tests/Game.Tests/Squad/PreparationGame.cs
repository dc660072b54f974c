using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Net;
using Quendrix.Game.Squad;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Tests.Squad;

/// <summary>A manager at the real server who looks at the preparation bar of his squad.</summary>
internal static class PreparationGame
{
    /// <summary>Four players are tired and two of them sad, and one of these has two days to recover.</summary>
    public static TestGame Open(string language = "EN")
    {
        var game = TestGame.LoggedIn();
        LocalizationManager.Instance.SetLanguage(language);
        game.WaitUntil(game.Shows<PreparationGroup>);
        game.ChangeTeam(static (player, index) =>
        {
            (player.Condition, player.Morale) = (index < 4 ? 72 : 100, index < 2 ? 45 : 85);
            if (index == 0) (player.InjuryID, player.injuryRecoveryDate) = (1, DataManager.Instance.ServerTime.AddDays(2));
        });
        return game;
    }

    /// <summary>Changes the line-up and the substitutes, here and on the server.</summary>
    public static void ChangeTeam(this TestGame game, Action<PlayerData, int> change)
    {
        var club = UserManager.Instance.ClubData!.ID;
        game.OnServer(work =>
        {
            foreach (var (index, player) in work.Get<SquadData>(club).LineUpAndSubstitutes.Index()) change(player, index);
        });
        var isThere = false;
        NetworkController.Instance.GetSquadData(UserManager.Instance.SquadData.ID).Then(_ => isThere = true);
        game.WaitUntil(() => isThere);
    }

    public static void ChangeUser(this TestGame game, Action<UserData> change)
    {
        var user = UserManager.Instance.UserData!.ID;
        game.OnServer(work => change(work.Get<Server.Account.ManagerAccount>(user).User));
    }

    /// <summary>What the bar says.</summary>
    public static string Level(this TestGame game) =>
        game.Find<PreparationGroup>().All<Label>().Select(static label => label.Text).Single(static text => text.EndsWith('%'));

    /// <summary>Health, morale and rest packs, as the top bar counts them.</summary>
    public static string[] Counters() => [.. TopMenu.Instance!.All<CountPill>().Select(static counter => counter.Text).TakeLast(3)];

    public static void GoToMatch(this TestGame game, double minutes)
    {
        game.Clock.Advance(MatchDataManager.Instance.NextMatch.Time.AddMinutes(minutes) - DataManager.Instance.ServerTime);
        game.Pass(0.5f);
    }
}
