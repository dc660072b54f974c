using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Tests.Training;

/// <summary>A manager at the real server who has opened the training page.</summary>
internal static class TrainingGame
{
    /// <param name="change">Makes his squad another one before, player by player.</param>
    public static TestGame Open(Action<PlayerData, int>? change = null)
    {
        var game = TestGame.LoggedIn();
        if (change is not null) game.ChangeSquad(change);
        IPageMenu.Current!.OpenPage(Page.Training);
        game.WaitFor("Quick training");
        game.WaitUntil(static () => !NetworkController.Instance.IsAsking);
        return game;
    }

    /// <summary>Here and on the server.</summary>
    public static void ChangeSquad(this TestGame game, Action<PlayerData, int> change)
    {
        game.ChangeSquadUnseen(change);
        var isThere = false;
        NetworkController.Instance.GetSquadData(UserManager.Instance.SquadData.ID).Then(_ => isThere = true);
        game.WaitUntil(() => isThere);
    }

    /// <summary>On the server alone.</summary>
    public static void ChangeSquadUnseen(this TestGame game, Action<PlayerData, int> change)
    {
        var club = UserManager.Instance.ClubData!.ID;
        game.OnServer(work =>
        {
            foreach (var (index, player) in work.Get<SquadData>(club).Players.Index()) change(player, index);
        });
    }

    /// <summary>Two presses, and one that skips what they bring.</summary>
    public static void TrainQuickly(this TestGame game, string program = "Medium")
    {
        game.Press("Train now");
        game.Press(program);
        game.WaitFor("Press anywhere");
        game.Press("skip");
        game.WaitFor("Training report");
    }

    /// <summary>Players who have got a star are shown one by one. Whether somebody has is chance.</summary>
    /// <returns>How many there were.</returns>
    public static int Celebrate(this TestGame game)
    {
        var players = 0;
        for (; game.Shows("Another star!"); players++) game.Press("OK");
        return players;
    }
}
