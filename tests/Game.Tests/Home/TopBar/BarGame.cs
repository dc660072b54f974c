using Quendrix.Game.Home.Menu;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Tests.Fixtures;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;

namespace Quendrix.Game.Tests.Home.TopBar;

/// <summary>The top bar over an empty page. The club's next match is in 42 minutes and 10 seconds.</summary>
internal sealed class BarGame : FixtureGame
{
    /// <param name="forAlliance">When the club plays for its alliance, in minutes; null: it doesn't.</param>
    public BarGame(double? forAlliance = null)
    {
        Club.Name = "Riverside Rovers";
        (Club.ManagerLevel, Club.ManagerXp, Club.ManagerXpRange) = (8, 65, 100);
        (User.money, User.goldCoin, User.healthPacks, User.moralePacks, User.recoveryPacks) = (1250, 148, 12, 7, 25);
        Add(42 + 10.5 / 60);
        if (forAlliance is { } minutes) Add(minutes, CompetitiveType.AllianceLeague);
        LogIn();
        var scene = Stage.Scenes.Active!;
        scene.Add(new PageGround());
        scene.Add(new UIManager());
        Bar = scene.Add(new TopMenu(scene.Add(new MainMenu())));
        Bar.SetTitleText("Home");
        Bar.SetSubTitleText(Club.Name);
        Frames(2);
    }

    public TopMenu Bar { get; }
}
