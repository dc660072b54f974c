using Quendrix.Engine.Layout;
using Quendrix.Game.Fixtures;
using Quendrix.Game.Home.Menu;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Tests.Fixtures;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Tests.Home.TopBar;

/// <summary>The top bar over an empty page. The club has a match in 42 minutes and 10 seconds.</summary>
internal sealed class BarGame : IDisposable
{
    public BarGame()
    {
        Game.Club.Name = "Riverside Rovers";
        (Game.Club.ManagerLevel, Game.Club.ManagerXp, Game.Club.ManagerXpRange) = (8, 65, 100);
        (Game.User.money, Game.User.goldCoin, Game.User.healthPacks, Game.User.moralePacks, Game.User.recoveryPacks) = (1250, 148, 12, 7, 25);
        Game.Add(42 + 10.5 / 60);
        Game.LogIn();
        var scene = Game.Stage.Scenes.Active!;
        scene.Add(new PageGround());
        scene.Add(new UIManager());
        Bar = scene.Add(new TopMenu(scene.Add(new MainMenu())));
        Bar.SetTitleText("Home");
        Bar.SetSubTitleText("Riverside Rovers");
        Game.Frames(2);
    }

    public FixtureGame Game { get; } = new();

    public TopMenu Bar { get; }

    public void Dispose() => Game.Dispose();
}
