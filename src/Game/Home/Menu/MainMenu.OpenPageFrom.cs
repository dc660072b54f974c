namespace Quendrix.Game.Home.Menu;

partial class MainMenu
{
    /// <summary>Who asked for a page.</summary>
    public enum OpenPageFrom
    {
        Else = 0,
        TopMenu = 1,
        SideMenu = 2,
    }
}
